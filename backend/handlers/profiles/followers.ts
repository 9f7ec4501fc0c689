import { addShowComment } from '@backend/handlers/shows/addShowComment';
import type { Documents, Market } from '@backend/market';
import { nameOf, sendPush } from '@backend/pushes/sendPush';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { CreateFollowerDto } from '@/api/models/users';
import { isDocumentPath } from '@/wire/paths';
import { Timestamp } from '@/wire/values';
import { addToUserStats } from './addToUserStats';
import { profileCopy } from './profileCopy';
import { unblockFromShows } from './storeBlocks';

const profileOf = (documents: Documents, uid: string) =>
  documents.get(`profiles/${uid}`) ?? refuse('NOT_FOUND', 'This user does not exist.');

const requireOther = (me: string, uid: string) => {
  if (me === uid) refuse('FAILED_PRECONDITION', 'You can not do this to yourself.');
};

/** Updates the numbers of followers and followed users that the two profiles show. */
const changeFollowCounts = (documents: Documents, follower: string, followed: string, change: 1 | -1) => {
  addToUserStats(documents, follower, 'followingCount', change);
  addToUserStats(documents, followed, 'followerCount', change);
};

/** Posts a comment about a new follower in the show where the user was followed. */
const announceFollow = (
  market: Market,
  follower: string,
  followed: string,
  source: CreateFollowerDto['source'],
) => {
  if (!source) return;
  const show =
    source.type === 'LIVE_STREAM'
      ? `liveStreams/${source.liveStreamId}`
      : `upcomingShows/${source.upcomingShowId}`;
  if (!isDocumentPath(show) || !market.documents.has(show)) return;
  const followingUser = profileCopy(market.documents, followed);
  addShowComment(market, show, { type: 'userFollow', userId: follower, content: 'followed', followingUser });
};

export const followerHandlers: Handlers = {
  userApiControllerCreateFollower: ({ params, me, market }) => {
    const { userId, createFollowerDto } = params;
    const { documents } = market;
    const { uid } = requireUser(me);
    requireOther(uid, userId);
    profileOf(documents, userId);
    const following = `profiles/${uid}/followings/${userId}`;
    if (documents.has(following)) return;
    const now = Timestamp.now();
    documents.set(following, { createdAt: now, timestamp: now, source: createFollowerDto.source ?? null });
    changeFollowCounts(documents, uid, userId, 1);
    announceFollow(market, uid, userId, createFollowerDto.source);
    sendPush(market, userId, {
      title: 'New follower',
      body: `${nameOf(documents, uid)} follows you now`,
      data: { type: 'follow', userId: uid },
      flag: 'notificationYouAreFollowed',
      from: uid,
    });
  },

  userApiControllerRemoveFollower: ({ params: { userId, followerId }, me, market: { documents } }) => {
    const { uid } = requireUser(me, followerId);
    const following = `profiles/${uid}/followings/${userId}`;
    if (!documents.has(following)) return;
    documents.delete(following);
    changeFollowCounts(documents, uid, userId, -1);
  },

  userApiControllerAddUserToBlockList: ({ params, me, market: { documents } }) => {
    const { userId, blockedUserId } = params;
    const { uid } = requireUser(me, userId);
    requireOther(uid, blockedUserId);
    const profile = { ...profileOf(documents, blockedUserId), id: blockedUserId };
    documents.set(`profiles/${uid}/blocked/${blockedUserId}`, { profile, createdAt: Timestamp.now() });
  },

  userApiControllerRemoveUserFromBlockList: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me, params.userId);
    documents.delete(`profiles/${uid}/blocked/${params.blockedUserId}`);
    unblockFromShows(documents, uid, params.blockedUserId);
  },

  userApiControllerWatchSeller: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me, params.userId);
    const { sellerId } = params.watchSellerRequest;
    profileOf(documents, sellerId);
    documents.set(`privateProfiles/${uid}/viewedSellers/${sellerId}`, { viewedAt: Timestamp.now() });
  },
};

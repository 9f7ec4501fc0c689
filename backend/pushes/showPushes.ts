import { ShowPermission } from '@/domain/enums/shows';
import type { GiveawayItem } from '@/domain/giveaway/GiveawayItem';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { GiveawayCommentStatus } from '@/domain/show/ShowComment';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { followersOf, nameOf, type PushMarket, sendPush, showFields } from './sendPush';

/** Notifies the host's followers and users with the show on their watch list, once each. Not for practice shows. */
export const pushShowStarted = (market: PushMarket, liveStreamId: string) => {
  const { documents } = market;
  const show = documents.get(`liveStreams/${liveStreamId}`) as Omit<LiveStream, 'id'>;
  if (show.permission === ShowPermission.None) return;
  const host = show.primary.userId;
  const hostName = nameOf(documents, host);
  const followers = followersOf(documents, host);
  for (const { id: uid } of documents.list('profiles')) {
    const isWaiting = documents.has(`privateProfiles/${uid}/watchLists/${show.upcomingShow?.id}`);
    if (uid === host || !(isWaiting || followers.includes(uid))) continue;
    sendPush(market, uid, {
      title: `${hostName} is live`,
      body: show.title,
      data: { type: 'streamStarted', liveStreamId, hostName },
      flag: isWaiting ? 'notificationWatchedShowStart' : 'notificationFollowedUserStarted',
      from: host,
    });
  }
};

export const pushShowScheduled = (market: PushMarket, upcomingShowId: string) => {
  const { documents } = market;
  const show = documents.get(`upcomingShows/${upcomingShowId}`) as Omit<UpcomingShow, 'id'>;
  if (show.permission === ShowPermission.None) return;
  const hostName = nameOf(documents, show.userId);
  for (const uid of followersOf(documents, show.userId))
    sendPush(market, uid, {
      title: `${hostName} has scheduled a show`,
      body: show.title,
      data: { type: 'upcomingShowDidCreate', upcomingShowId, hostName },
      flag: 'notificationUpcomingShowDidCreate',
      from: show.userId,
    });
};

interface Comment {
  commentId: string;
  userId: string;
  content: string;
  mentioned: string[];
}

/** Notifies the mentioned users, and for a comment on an upcoming show also its seller. */
export const pushComment = (
  market: PushMarket,
  show: string,
  { commentId, userId, content, mentioned }: Comment,
) => {
  const name = nameOf(market.documents, userId);
  const { showType, showId } = showFields(show);
  for (const uid of new Set(mentioned))
    if (uid !== userId)
      sendPush(market, uid, {
        title: `${name} mentioned you`,
        body: content,
        data: { type: 'chatMention', showType, showId, commentId, userId },
        flag: 'notificationYouAreMentioned',
        from: userId,
      });
  const seller = String(market.documents.get(show)?.userId);
  if (showType === 'upcomingShow' && seller !== userId && !mentioned.includes(seller))
    sendPush(market, seller, {
      title: `${name} commented on your upcoming show`,
      body: content,
      data: { type: 'upcomingShowComment', upcomingShowId: showId },
      flag: 'notificationUpcomingShowComment',
      from: userId,
    });
};

/** Notifies the seller's followers about a new giveaway, the seller about each entry, and the winner about the win. */
export const pushGiveawayStep = (
  market: PushMarket,
  { id, show, sellerId, title, listing }: GiveawayItem & { show: string },
  status: GiveawayCommentStatus,
  entrantId = '',
) => {
  const { documents } = market;
  const send = (uid: string, heading: string, from?: string) =>
    sendPush(market, uid, {
      title: heading,
      body: title || listing.name || '',
      data: {
        type: 'giveawayStatusChanged',
        ...showFields(show),
        giveawayItemId: id,
        status,
        sellerId,
        entrantId,
      },
      from,
    });
  if (status === 'created' && documents.get(show)?.permission !== ShowPermission.None)
    for (const uid of followersOf(documents, sellerId))
      send(uid, `${nameOf(documents, sellerId)} has added a giveaway`, sellerId);
  if (status === 'userJoined')
    send(sellerId, `${nameOf(documents, entrantId)} has entered your giveaway`, entrantId);
  if (status === 'sellerPickedWinner') send(entrantId, 'You have won');
};

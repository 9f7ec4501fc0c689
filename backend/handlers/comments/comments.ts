import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { isBlockedBySeller, requireWelcome } from '@backend/handlers/profiles/storeBlocks';
import { requireAdmission } from '@backend/handlers/shows/admissions';
import { requireShowSeller, sellerOfShow } from '@backend/handlers/shows/hosting';
import { tellShow } from '@backend/handlers/shows/tellShow';
import type { Account, Market } from '@backend/market';
import { pushComment } from '@backend/pushes/showPushes';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { SendCommentRequest } from '@/api/models/shows';
import { MOST_MENTIONS } from '@/domain/show/commentInfo';
import { hideComments, showCommentsAgain } from './hideComments';
import { withProfile } from './mentions';

interface Asked {
  me: Account | null;
  market: Market;
}

const requireItsSeller = ({ me, market }: Asked, show: string) =>
  requireShowSeller(market.documents, show, me);

const send = ({ me, market }: Asked, show: string, id: string, { comment }: SendCommentRequest) => {
  const { documents } = market;
  const seller = sellerOfShow(documents, show);
  if (comment.type === 'share') {
    requireWelcome(documents, seller, me);
    const sharer = me ? { userId: me.uid } : { userId: id, profile: { firstName: 'A visitor' } };
    return tellShow(market, show, { type: 'share', content: 'shared this show', ...sharer }, id);
  }
  const { uid: userId } = requireUser(me);
  const { content, mentions } = comment;
  if (!content.trim()) refuse('INVALID_ARGUMENT', 'This comment is empty.', badRequest('content'));
  if (mentions.length > MOST_MENTIONS)
    refuse('INVALID_ARGUMENT', 'This comment mentions too many people.', badRequest('mentions'));
  const isBlocked =
    documents.has(`${show}/blocked/${userId}`) || isBlockedBySeller(documents, seller, userId);
  const known = mentions.filter((mention) => documents.has(`profiles/${mention.userId}`));
  const written = {
    content,
    mentions: known.map((mention) => withProfile(documents, mention)),
    visibility: isBlocked ? 'blockedBySeller' : 'all',
  } as const;
  const isNew = !documents.has(`${show}/comments/${id}`);
  tellShow(market, show, { type: 'comment', userId, ...written }, id);
  if (isNew && !isBlocked)
    pushComment(market, show, { commentId: id, userId, content, mentioned: known.map((one) => one.userId) });
};

const remove = (asked: Asked, show: string, id: string) => {
  requireItsSeller(asked, show);
  const { documents } = asked.market;
  const path = `${show}/comments/${id}`;
  if (documents.has(path)) documents.update(path, { visibility: 'deletedBySeller' });
};

const block = (asked: Asked, show: string, userId: string, reason: string) => {
  requireItsSeller(asked, show);
  const { documents } = asked.market;
  documents.set(`${show}/blocked/${userId}`, { reason, profile: profileCopy(documents, userId) });
  hideComments(documents, show, userId);
};
const unblock = (asked: Asked, show: string, userId: string) => {
  requireItsSeller(asked, show);
  const { documents } = asked.market;
  documents.delete(`${show}/blocked/${userId}`);
  showCommentsAgain(documents, show, userId);
};
export const commentHandlers: Handlers = {
  liveStreamApiControllerSendComment: ({ params, ...asked }) => {
    requireAdmission(asked.market.documents, params.liveStreamId, asked.me);
    send(asked, `liveStreams/${params.liveStreamId}`, params.commentId, params.sendCommentRequest);
  },
  upcomingShowApiControllerSendComment: ({ params, ...asked }) =>
    send(asked, `upcomingShows/${params.upcomingShowId}`, params.commentId, params.sendCommentRequest),
  showEventApiControllerSendComment: ({ params, ...asked }) =>
    send(asked, `showEvents/${params.showEventId}`, params.commentId, params.sendCommentRequest),

  liveStreamApiControllerDeleteComment: ({ params, ...asked }) =>
    remove(asked, `liveStreams/${params.liveStreamId}`, params.commentId),
  upcomingShowApiControllerDeleteComment: ({ params, ...asked }) =>
    remove(asked, `upcomingShows/${params.upcomingShowId}`, params.commentId),

  liveStreamApiControllerAddUserToLiveStreamCommentDenylist: ({ params, ...asked }) => {
    const { liveStreamId, userId, addUserToLiveStreamCommentDenylist } = params;
    block(asked, `liveStreams/${liveStreamId}`, userId, addUserToLiveStreamCommentDenylist.reason);
  },
  liveStreamApiControllerRemoveUserFromLiveStreamCommentDenylist: ({ params, ...asked }) =>
    unblock(asked, `liveStreams/${params.liveStreamId}`, params.userId),
};

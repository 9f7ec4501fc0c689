import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { isBlockedBySeller, requireWelcome } from '@backend/handlers/profiles/storeBlocks';
import { addShowComment } from '@backend/handlers/shows/addShowComment';
import { requireAdmission } from '@backend/handlers/shows/admissions';
import { requireShowSeller, sellerOfShow } from '@backend/handlers/shows/hosting';
import type { Account, Market } from '@backend/market';
import { pushComment } from '@backend/pushes/showPushes';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { SendCommentRequest } from '@/api/models/shows';
import { MOST_MENTIONS } from '@/domain/show/commentInfo';
import { hideComments, showCommentsAgain } from './hideComments';
import { withProfile } from './mentions';

interface Context {
  me: Account | null;
  market: Market;
}

const requireItsSeller = ({ me, market }: Context, show: string) =>
  requireShowSeller(market.documents, show, me);

const send = ({ me, market }: Context, show: string, id: string, { comment }: SendCommentRequest) => {
  const { documents } = market;
  const seller = sellerOfShow(documents, show);
  if (comment.type === 'share') {
    requireWelcome(documents, seller, me);
    const sharer = me ? { userId: me.uid } : { userId: id, profile: { firstName: 'A visitor' } };
    return addShowComment(market, show, { type: 'share', content: 'shared this show', ...sharer }, id);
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
  addShowComment(market, show, { type: 'comment', userId, ...written }, id);
  if (isNew && !isBlocked)
    pushComment(market, show, { commentId: id, userId, content, mentioned: known.map((one) => one.userId) });
};

const remove = (context: Context, show: string, id: string) => {
  requireItsSeller(context, show);
  const { documents } = context.market;
  const path = `${show}/comments/${id}`;
  if (documents.has(path)) documents.update(path, { visibility: 'deletedBySeller' });
};

const block = (context: Context, show: string, userId: string, reason: string) => {
  requireItsSeller(context, show);
  const { documents } = context.market;
  documents.set(`${show}/blocked/${userId}`, { reason, profile: profileCopy(documents, userId) });
  hideComments(documents, show, userId);
};
const unblock = (context: Context, show: string, userId: string) => {
  requireItsSeller(context, show);
  const { documents } = context.market;
  documents.delete(`${show}/blocked/${userId}`);
  showCommentsAgain(documents, show, userId);
};
export const commentHandlers: Handlers = {
  liveStreamApiControllerSendComment: ({ params, ...context }) => {
    requireAdmission(context.market.documents, params.liveStreamId, context.me);
    send(context, `liveStreams/${params.liveStreamId}`, params.commentId, params.sendCommentRequest);
  },
  upcomingShowApiControllerSendComment: ({ params, ...context }) =>
    send(context, `upcomingShows/${params.upcomingShowId}`, params.commentId, params.sendCommentRequest),
  showEventApiControllerSendComment: ({ params, ...context }) =>
    send(context, `showEvents/${params.showEventId}`, params.commentId, params.sendCommentRequest),

  liveStreamApiControllerDeleteComment: ({ params, ...context }) =>
    remove(context, `liveStreams/${params.liveStreamId}`, params.commentId),
  upcomingShowApiControllerDeleteComment: ({ params, ...context }) =>
    remove(context, `upcomingShows/${params.upcomingShowId}`, params.commentId),

  liveStreamApiControllerAddUserToLiveStreamCommentDenylist: ({ params, ...context }) => {
    const { liveStreamId, userId, addUserToLiveStreamCommentDenylist } = params;
    block(context, `liveStreams/${liveStreamId}`, userId, addUserToLiveStreamCommentDenylist.reason);
  },
  liveStreamApiControllerRemoveUserFromLiveStreamCommentDenylist: ({ params, ...context }) =>
    unblock(context, `liveStreams/${params.liveStreamId}`, params.userId),
};

import type { Account, Documents, Market } from '@backend/market';
import { nameOf, sendPush } from '@backend/pushes/sendPush';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { isDocumentPath } from '@/wire/paths';
import { Timestamp } from '@/wire/values';

const find = (documents: Documents, messageId: string) => {
  const path = `messages/${messageId}`;
  const message = isDocumentPath(path) ? documents.get(path) : undefined;
  if (!message?.available) return refuse('NOT_FOUND', 'This video does not exist any more.');
  return { path, message };
};
export const findOwnMessage = (documents: Documents, { uid }: Account, messageId: string) => {
  const found = find(documents, messageId);
  return found.message.userIdFrom === uid ? found : refuse('PERMISSION_DENIED', 'This is not your video.');
};
const findReview = (documents: Documents, messageId: string) => {
  const found = find(documents, messageId);
  if (found.message.purpose !== 'review') refuse('FAILED_PRECONDITION', 'Only reviews can be liked.');
  return found;
};

/** Adds or removes the user's like. Each user can like a review once. */
const countLike = (market: Market, messageId: string, uid: string, likes: boolean) => {
  const { documents } = market;
  const { path, message } = findReview(documents, messageId);
  const like = `${path}/upvotes/${uid}`;
  if (documents.has(like) === likes)
    return likes
      ? refuse('ALREADY_EXISTS', 'You like this review already.')
      : refuse('NOT_FOUND', 'You have not liked this review.');
  if (likes) documents.set(like, { createdAt: Timestamp.now() });
  else documents.delete(like);
  const upvoteCount = Math.max(0, Number(message.upvoteCount ?? 0) + (likes ? 1 : -1));
  documents.update(path, { upvoteCount });
  if (likes && message.userIdFrom !== uid)
    sendPush(market, String(message.userIdFrom), {
      title: 'Your review helps',
      body: `${nameOf(documents, uid)} likes it`,
      data: { type: 'orderReviewUpvoted', messageId },
      from: uid,
    });
};

export const videoMessageHandlers: Handlers = {
  messageApiControllerCheckReviewMessageUpvoteStatus: ({ params: { messageId }, me, market }) => {
    const { uid } = requireUser(me);
    const { path } = findReview(market.documents, messageId);
    return { isUpvote: market.documents.has(`${path}/upvotes/${uid}`) };
  },
  messageApiControllerUpvoteReviewMessage: ({ params: { messageId }, me, market }) =>
    countLike(market, messageId, requireUser(me).uid, true),
  messageApiControllerUnupvoteReviewMessage: ({ params: { messageId }, me, market }) =>
    countLike(market, messageId, requireUser(me).uid, false),

  messageApiControllerCreateMessageReport: ({ params, me, market: { documents } }) => {
    const { messageId, createMessageReportRequest } = params;
    const { uid } = requireUser(me);
    find(documents, messageId);
    const { reason } = createMessageReportRequest;
    documents.add('reports', { reporterId: uid, messageId, reason, createdAt: Timestamp.now() });
  },
  messageApiControllerSwitchMessageToUnavailableByApp: ({ params, me, market: { documents } }) => {
    const { path } = findOwnMessage(documents, requireUser(me, params.userId), params.messageId);
    documents.update(path, { available: false });
  },
};

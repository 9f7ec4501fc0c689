import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { requireAdmission } from '@backend/handlers/shows/admissions';
import type { Account, Documents, Market } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { CommentUpvoters, CommentUpvotes } from '@/api/models/shows';
import type { ChatUpvoteMessage } from '@/domain/show/showMessages';
import { newId } from '@/wire/paths';
import type { Fields } from '@/wire/values';
import { Timestamp } from '@/wire/values';

const SHOWN_UPVOTERS = 3;

const totalOf = (comment: Fields) => Number(comment.upvoteCount ?? 0);

/** A show's visible comments with upvotes, the most upvoted first. */
const upvotedIn = (documents: Documents, show: string) =>
  documents.list(`${show}/comments`, {
    where: [
      ['visibility', '==', 'all'],
      ['upvoteCount', '>', 0],
    ],
    order: [['upvoteCount', 'desc']],
  });

const upvotersOf = (documents: Documents, comment: string, limit: number): CommentUpvoters['upvoters'] =>
  documents.list(`${comment}/upvoters`, { order: [['createdAt', 'desc']], limit }).map(({ id: userId }) => {
    const { username = '', avatar = '', firstName = '', lastName = '' } = profileCopy(documents, userId);
    return { userId, username, avatar, firstName, lastNameInitial: lastName.charAt(0) };
  });

const countUpvotes = ({ documents }: Market, show: string): CommentUpvotes[] =>
  upvotedIn(documents, show).map(({ id, data }) => ({ commentId: id, totalUpvotes: totalOf(data) }));

const listUpvoters = ({ documents }: Market, comment: string, limit: number): CommentUpvoters => ({
  total: totalOf(documents.get(comment) ?? {}),
  upvoters: upvotersOf(documents, comment, limit),
});

/** Adds the caller's upvote. Users can upvote each comment once, and not their own. */
const upvote = ({ documents }: Market, me: Account | null, path: string) => {
  const { uid } = requireUser(me);
  const comment = documents.get(path);
  if (comment?.visibility !== 'all') return refuse('NOT_FOUND', 'This comment does not exist any more.');
  if (comment.userId === uid) refuse('FAILED_PRECONDITION', "You can't upvote your own comment");
  if (documents.has(`${path}/upvoters/${uid}`))
    refuse('ALREADY_EXISTS', 'You have already upvoted this comment');
  const totalUpvotes = totalOf(comment) + 1;
  documents.set(`${path}/upvoters/${uid}`, { createdAt: Timestamp.now() });
  documents.update(path, { upvoteCount: totalUpvotes });
  return { uid, totalUpvotes };
};

export const commentUpvoteHandlers: Handlers = {
  liveStreamApiControllerUpvoteComment: ({ params: { liveStreamId, commentId }, me, market }) => {
    const { documents, channels } = market;
    requireAdmission(documents, liveStreamId, me);
    const path = `liveStreams/${liveStreamId}/comments/${commentId}`;
    const { uid, totalUpvotes } = upvote(market, me, path);
    channels.publish(`comment-upvotes-${liveStreamId}`, {
      id: `${liveStreamId}_${commentId}`,
      docId: newId(),
      commentId,
      totalUpvotes,
      latestUpvoters: upvotersOf(documents, path, SHOWN_UPVOTERS),
      userId: uid,
      profile: profileCopy(documents, uid),
      createdAt: new Date().toISOString(),
    } satisfies ChatUpvoteMessage);
  },
  liveStreamApiControllerGetCommentUpvotes: ({ params, market }) =>
    countUpvotes(market, `liveStreams/${params.liveStreamId}`),
  liveStreamApiControllerGetCommentUpvoters: ({ params: { liveStreamId, commentId, limit }, market }) =>
    listUpvoters(market, `liveStreams/${liveStreamId}/comments/${commentId}`, limit),

  upcomingShowApiControllerUpvoteComment: ({ params: { upcomingShowId, commentId }, me, market }) => {
    upvote(market, me, `upcomingShows/${upcomingShowId}/comments/${commentId}`);
  },
  upcomingShowApiControllerGetCommentUpvotes: ({ params, market }) =>
    countUpvotes(market, `upcomingShows/${params.upcomingShowId}`),
  upcomingShowApiControllerGetCommentUpvoters: ({ params: { upcomingShowId, commentId, limit }, market }) =>
    listUpvoters(market, `upcomingShows/${upcomingShowId}/comments/${commentId}`, limit),
  upcomingShowApiControllerGetMostUpvotedComment: ({ params, market: { documents } }) => {
    const [top] = upvotedIn(documents, `upcomingShows/${params.upcomingShowId}`);
    if (!top) return refuse('NOT_FOUND', 'Nobody has upvoted a comment yet.');
    return { commentId: top.id, comment: top.data, commentUpvote: { totalUpvotes: totalOf(top.data) } };
  },
};

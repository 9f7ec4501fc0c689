import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { upvotedComments } from './upvotedComments';

export const useCanUpvoteComment = (streamId: string | undefined, commentId: string, authorId: string) => {
  const userId = useCurrentUserId();
  if (!userId || userId === authorId || !streamId) return false;
  return !upvotedComments.has(streamId, commentId);
};

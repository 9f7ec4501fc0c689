import type { CommentSnapshot } from '@/appComponents/showSheet/ShowCaseNavigatorContext';

const mentions = (comment: CommentSnapshot, userId: string) => {
  const data = comment.data();
  return data.type === 'comment' && Boolean(data.mentions?.some((mention) => mention.userId === userId));
};

/**
 * Somebody who reads older comments keeps their place: what is newer than the anchor waits.
 * Comments come the newest first. An anchor that has gone holds nothing back.
 */
export const holdBack = (
  comments: CommentSnapshot[],
  anchorId: string | undefined,
  userId: string | null | undefined,
) => {
  const newCount = Math.max(
    0,
    comments.findIndex(({ id }) => id === anchorId),
  );
  const waiting = comments.slice(0, newCount);
  return {
    shown: newCount ? comments.slice(newCount) : comments,
    newCount,
    newMentions: userId ? waiting.filter((comment) => mentions(comment, userId)) : [],
  };
};

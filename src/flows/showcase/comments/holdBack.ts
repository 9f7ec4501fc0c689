import type { CommentSnapshot } from '@/appComponents/showSheet/ShowCaseNavigatorContext';

const mentions = (comment: CommentSnapshot, userId: string) => {
  const data = comment.data();
  return data.type === 'comment' && Boolean(data.mentions?.some((mention) => mention.userId === userId));
};

/**
 * Holds back the comments newer than the anchor, so that a viewer who reads older ones keeps their place.
 * Expects the newest comment first. If the anchor is no longer in the list, nothing is held back.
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

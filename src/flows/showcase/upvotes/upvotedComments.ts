/** The comments that were upvoted on this device since the app was opened, whoever was signed in. */
const upvoted = new Set<string>();

export const upvoteKey = (streamId: string, commentId: string) => `${streamId}_${commentId}`;

export const upvotedComments = {
  has: (streamId: string, commentId: string) => upvoted.has(upvoteKey(streamId, commentId)),
  add: (streamId: string, commentId: string) => void upvoted.add(upvoteKey(streamId, commentId)),
};

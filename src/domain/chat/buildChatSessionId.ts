/** The id of two users' chat room and chat session. The order of the users doesn't matter. */
export const buildChatSessionId = (oneUserId: string, otherUserId: string) =>
  [oneUserId, otherUserId].sort().join(':');

/** The id of two users' room, which is also that of their session. The same in either order. */
export const buildChatSessionId = (oneUserId: string, otherUserId: string) =>
  [oneUserId, otherUserId].sort().join(':');

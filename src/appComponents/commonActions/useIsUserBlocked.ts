import { useMyBlockedUsers } from './useMyBlockedUsers';

/** Whether the signed-in user has blocked this one. */
export const useIsUserBlocked = (uid: string) => useMyBlockedUsers().some(({ id }) => id === uid);

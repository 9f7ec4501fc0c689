import { useMyBlockedUsers } from './useMyBlockedUsers';

/** Whether the signed-in user has blocked the user `uid`. */
export const useIsUserBlocked = (uid: string) => useMyBlockedUsers().some(({ id }) => id === uid);

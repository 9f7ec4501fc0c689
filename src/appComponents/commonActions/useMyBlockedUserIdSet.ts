import { useMemo } from 'react';
import { useMyBlockedUsers } from './useMyBlockedUsers';

/** The same set until the list changes. */
export const useMyBlockedUserIdSet = (): ReadonlySet<string> => {
  const users = useMyBlockedUsers();
  return useMemo(() => new Set(users.map(({ id }) => id)), [users]);
};

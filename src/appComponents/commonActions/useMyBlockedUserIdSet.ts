import { useMemo } from 'react';
import { useMyBlockedUsers } from './useMyBlockedUsers';

/** Returns the same `Set` object until the block list changes. */
export const useMyBlockedUserIdSet = (): ReadonlySet<string> => {
  const users = useMyBlockedUsers();
  return useMemo(() => new Set(users.map(({ id }) => id)), [users]);
};

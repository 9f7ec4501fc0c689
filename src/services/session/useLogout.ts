import { useCallback } from 'react';
import { sleep } from '@/services/async/sleep';
import { currentUserId } from './currentUserId';
import { logout } from './logout';

/** Does nothing while nobody is signed in. `safeForNavigate` gives the pages a moment to see who left. */
export const useLogout = () =>
  useCallback(async ({ safeForNavigate = false }: { safeForNavigate?: boolean } = {}) => {
    if (!currentUserId()) return;
    await logout();
    if (safeForNavigate) await sleep(200);
  }, []);

import { useCallback } from 'react';
import { sleep } from '@/services/async/sleep';
import { currentUserId } from './currentUserId';
import { logout } from './logout';

/** Returns a function that signs out. With `safeForNavigate` it resolves a moment later, to let the pages react. */
export const useLogout = () =>
  useCallback(async ({ safeForNavigate = false }: { safeForNavigate?: boolean } = {}) => {
    if (!currentUserId()) return;
    await logout();
    if (safeForNavigate) await sleep(200);
  }, []);

import { useEffect } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import { makeDebug } from '@/services/debug';
import { openTries } from '@/services/rest/openTries';
import { currentUserId } from '@/services/session/currentUserId';
import { isCurrentUserGuest } from '@/services/session/isCurrentUserGuest';
import { logout } from '@/services/session/logout';
import { unmergedGuest } from './unmergedGuest';

const debug = makeDebug('guest-checkout');

/** Signs a guest out, and nobody else. Whoever may have paid without an answer stays: another guest would pay again. */
export const useClearGuestUser = () =>
  usePersistFn(async () => {
    try {
      const uid = currentUserId();
      if (!uid || !(await isCurrentUserGuest()) || (await openTries.hasAny(uid))) return;
      await logout();
    } catch (failure) {
      debug.error('Error clear guest user: %s', failure);
    }
  });

let openScreens = 0;
let clearing: Promise<unknown> = Promise.resolve();

/** Whoever opens the next product at once must not buy as the guest who is being signed out. */
export const guestCleared = () => clearing;

/** A guest stays signed in while any screen that calls this is open: one of them may give way to another. */
export const useClearGuestUserOnUnmounted = () => {
  const clear = useClearGuestUser();
  useEffect(() => {
    openScreens++;
    return () => {
      openScreens--;
      setTimeout(() => {
        if (openScreens) return;
        unmergedGuest.current = undefined;
        clearing = clear();
      });
    };
  }, [clear]);
};

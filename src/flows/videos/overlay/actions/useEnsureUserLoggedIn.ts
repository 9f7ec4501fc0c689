import { useEffect, useRef } from 'react';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

type UserAction = (userId: string) => Promise<void>;

/**
 * Returns a function that runs `action` for the signed-in user. A signed-out visitor gets the login first, and the
 * action runs once after the next sign-in, even if that happens later and elsewhere.
 */
export const useEnsureUserLoggedIn = (action: UserAction) => {
  const presentLogin = usePresentLogin();
  const userId = useCurrentUserId();
  const pending = useRef<UserAction>(undefined);
  useEffect(() => {
    const waiting = pending.current;
    if (!userId || !waiting) return;
    pending.current = undefined;
    void waiting(userId);
  }, [userId]);
  return usePersistFn(async () => {
    const me = currentUserId();
    if (me) return action(me);
    pending.current = action;
    await presentLogin().catch(onErrorIgnore);
  });
};

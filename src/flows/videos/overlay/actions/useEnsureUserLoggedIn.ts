import { useEffect, useRef } from 'react';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

type UserAction = (userId: string) => Promise<void>;

/**
 * Runs an action for the signed-in user. A visitor is asked to sign in, and the action waits:
 * it runs once when somebody signs in, also if that happens later and elsewhere.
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

import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { currentUserId } from '@/services/session/currentUserId';
import type { LoginOptions } from './LoginOptions';
import { usePresentLogin } from './usePresentLogin';

/** Runs an action for a signed-in user: at once, or after a sign-in. Without one nothing happens. */
export const useEnsureLogin = () => {
  const presentLogin = usePresentLogin();
  return usePersistFn(async (action: () => unknown, options?: LoginOptions) => {
    try {
      if (!currentUserId()) await presentLogin(options);
      await action();
    } catch (failure) {
      onErrorAlert(failure);
    }
  });
};

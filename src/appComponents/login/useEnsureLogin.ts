import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { currentUserId } from '@/services/session/currentUserId';
import type { LoginOptions } from './LoginOptions';
import { usePresentLogin } from './usePresentLogin';

/** Returns a function that runs an action, after a sign-in if necessary. If the user cancels that, nothing happens. */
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

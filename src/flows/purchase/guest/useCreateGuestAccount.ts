import { makeId } from '@/domain/basics/makeId';
import { kGuestEmailDomain } from '@/domain/profile/kGuestEmailDomain';
import { usePersistFn } from '@/services/async/usePersistFn';
import { cloud } from '@/services/cloud';
import { makeDebug } from '@/services/debug';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { isCurrentUserGuest } from '@/services/session/isCurrentUserGuest';

const debug = makeDebug('guest-checkout');

/** Signs a visitor in with an account for this one purchase. */
export const useCreateGuestAccount = (setLoading?: (isLoading: boolean) => void) => {
  const { userService } = useServiceFactory();
  return usePersistFn(async () => {
    setLoading?.(true);
    try {
      if (await isCurrentUserGuest()) {
        debug('guest account already exists, creation skipped');
        return;
      }
      const { token } = await userService.userApiControllerCreateGuestUser({
        createGuestUserRequest: {
          firstName: 'Anonymous',
          lastName: 'User',
          email: `${makeId()}@${kGuestEmailDomain}`,
        },
      });
      await cloud.auth.signInWithCustomToken(token);
    } finally {
      setLoading?.(false);
    }
  });
};

import { firstValueFrom } from 'rxjs';
import { loginWithPhone } from '@/appComponents/login/loginWithPhone';
import { useSetupUserProfileFactory } from '@/appComponents/login/useSetupUserProfileFactory';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { makeId } from '@/domain/basics/makeId';
import { usePersistFn } from '@/services/async/usePersistFn';
import { cloud } from '@/services/cloud';
import { makeDebug } from '@/services/debug';
import { privateProfile$ } from '@/services/profiles/privateProfile$';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { getCurrentUser } from '@/services/session/getCurrentUser';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';
import { useOpenGuestSmsCode } from './useOpenGuestSmsCode';

const debug = makeDebug('purchase:preview');

interface GuestConnection {
  phoneNumber: string;
  email: string;
  captchaId: string;
  /** Hears whether the guest has a full account now. */
  onDone?: (connected: boolean) => void;
  firstName?: string;
  lastName?: string;
  username?: string;
}

/** Makes a full account of a guest's: sends a code to the phone, and opens the page that asks for it. */
export const useConnectGuestUserAccount = () => {
  const { userService } = useServiceFactory();
  const openSmsCode = useOpenGuestSmsCode();
  const profile = useCurrentUserProfile();
  const setupUserProfile = useSetupUserProfileFactory();

  const connectGuestUserAccount = usePersistFn(
    async ({ phoneNumber, email, captchaId, onDone, ...given }: GuestConnection) => {
      const guest = getCurrentUser();
      if (!guest) throw new Error('This guest checkout has ended.');
      const previousUid = guest.uid;
      const previousToken = await guest.getIdToken();
      const names = {
        firstName: given.firstName ?? profile?.firstName ?? '',
        lastName: given.lastName ?? (await firstValueFrom(privateProfile$(previousUid)))?.lastName ?? '',
        username: given.username ?? profile?.username ?? `kvruser_${makeId(8)}`,
      };
      let confirmation = await loginWithPhone(phoneNumber, captchaId);
      /** A code counts once, and what follows it may fail and be tried again. */
      let phoneUid: string | undefined;

      const mergeIntoGuest = async (code: string) => {
        phoneUid ??= (await confirmation.confirm(code)).user.uid;
        const { token } = await userService.userApiControllerReverseMergeAccount({
          userId: phoneUid,
          mergeAccountDto: { token: previousToken },
        });
        const { user } = await cloud.auth.signInWithCustomToken(token);
        await OnboardingStateManager.shared.userLoggedIn(true);
        return user.uid;
      };
      openSmsCode({
        phoneNumber,
        onVerify: async (code) => {
          const uid = await mergeIntoGuest(code);
          try {
            if (uid !== previousUid) throw new Error('updated credential uid must be equal to previous uid');
            await setupUserProfile(previousUid, { ...names, email });
          } catch (failure) {
            debug.error('failed to setup user profile: %s', failure);
          }
          onDone?.(true);
        },
        onResendCode: async (placeId) => {
          confirmation = await loginWithPhone(phoneNumber, placeId);
        },
        onCancel: () => onDone?.(false),
      });
    },
  );
  return { connectGuestUserAccount };
};

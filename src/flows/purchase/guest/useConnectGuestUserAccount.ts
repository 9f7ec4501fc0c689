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
import { type Guest, unmergedGuest } from './unmergedGuest';
import { guestCleared } from './useClearGuestUser';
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

  const findGuest = async (given: Partial<Guest['names']>): Promise<Guest> => {
    const user = getCurrentUser();
    if (!user) throw new Error('This guest checkout has ended.');
    const { uid } = user;
    if (unmergedGuest.current?.phoneUid === uid) return unmergedGuest.current.guest;
    return {
      uid,
      token: await user.getIdToken(),
      names: {
        firstName: given.firstName ?? profile?.firstName ?? '',
        lastName: given.lastName ?? (await firstValueFrom(privateProfile$(uid)))?.lastName ?? '',
        username: given.username ?? profile?.username ?? `kvruser_${makeId(8)}`,
      },
    };
  };

  const mergeIntoGuest = async (phoneUid: string, guest: Guest) => {
    // An earlier merge has gone through, and only its answer was lost: the number is the guest's already.
    if (phoneUid === guest.uid) return phoneUid;
    unmergedGuest.current = { phoneUid, guest };
    const { token } = await userService.userApiControllerReverseMergeAccount({
      userId: phoneUid,
      mergeAccountDto: { token: guest.token },
    });
    const { user } = await cloud.auth.signInWithCustomToken(token);
    return user.uid;
  };

  const connectGuestUserAccount = usePersistFn(
    async ({ phoneNumber, email, captchaId, onDone, ...given }: GuestConnection) => {
      // Whoever comes back to a receipt too late is told so, and gets no account without its order.
      await guestCleared();
      const guest = await findGuest(given);
      let confirmation = await loginWithPhone(phoneNumber, captchaId);
      /** A code counts once, and what follows it may fail and be tried again. */
      let phoneUid: string | undefined;

      openSmsCode({
        phoneNumber,
        onVerify: async (code) => {
          phoneUid ??= (await confirmation.confirm(code)).user.uid;
          const uid = await mergeIntoGuest(phoneUid, guest);
          await OnboardingStateManager.shared.userLoggedIn(true);
          try {
            if (uid !== guest.uid) throw new Error('updated credential uid must be equal to previous uid');
            await setupUserProfile(guest.uid, { ...guest.names, email });
          } catch (failure) {
            debug.error('failed to setup user profile: %s', failure);
          }
          onDone?.(true);
        },
        onResendCode: async (placeId) => {
          confirmation = await loginWithPhone(phoneNumber, placeId);
          phoneUid = undefined;
        },
        onCancel: () => onDone?.(false),
      });
    },
  );
  return { connectGuestUserAccount };
};

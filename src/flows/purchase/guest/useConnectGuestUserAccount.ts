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
  /** Called at the end, with whether the guest has a full account now. */
  onDone?: (connected: boolean) => void;
  firstName?: string;
  lastName?: string;
  username?: string;
}

/** Turns a guest's account into a full one: sends a code to the phone, and opens the page that asks for it. */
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
    // An earlier merge has succeeded and only its response was lost: the number already belongs to the guest.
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
      // Wait for a running sign-out to finish: the guest then gets an error, not an account without the order.
      await guestCleared();
      const guest = await findGuest(given);
      let confirmation = await loginWithPhone(phoneNumber, captchaId);
      /** Kept for a retry: a code can be used only once, but the steps after it may fail. */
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

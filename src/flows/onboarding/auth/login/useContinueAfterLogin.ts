import { useEffect, useRef } from 'react';
import { connectPhoneNumber } from '@/appComponents/onboarding/presenter/connectPhoneNumber';
import { useAuthNavigation } from '@/flows/onboarding/auth/useAuthNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useIsCurrentUserAnonymous } from '@/services/session/useIsCurrentUserAnonymous';

/**
 * Once a user other than a guest is signed in, asks for a phone number if one is needed, then calls `finish`. `signIns`
 * counts the sign-ins by phone.
 */
export const useContinueAfterLogin = (finish: () => Promise<void>, isSigningIn: boolean, signIns: number) => {
  const navigation = useAuthNavigation();
  const userId = useCurrentUserId();
  const isAnonymous = useIsCurrentUserAnonymous();
  const hasContinued = useRef(false);

  const continueAfterSignIn = usePersistFn(async (uid: string) => {
    if (await connectPhoneNumber.resolver(uid))
      navigation.push('connectPhoneNumber', { onComplete: () => void finish().catch(onErrorAlert) });
    else await finish();
  });
  // After coming back from the phone number page, the user may sign in with another account: handle that sign-in too.
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        hasContinued.current = false;
      }),
    [navigation],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: `signIns` changes when the user signs in to the same account again
  useEffect(() => {
    if (!userId || isAnonymous || isSigningIn || hasContinued.current) return;
    hasContinued.current = true;
    continueAfterSignIn(userId).catch((failure) => {
      // The user may sign in again to retry.
      hasContinued.current = false;
      onErrorAlert(failure);
    });
  }, [userId, isAnonymous, isSigningIn, signIns, continueAfterSignIn]);
};

import { useEffect, useRef } from 'react';
import { connectPhoneNumber } from '@/appComponents/onboarding/presenter/connectPhoneNumber';
import { useAuthNavigation } from '@/flows/onboarding/auth/useAuthNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useIsCurrentUserAnonymous } from '@/services/session/useIsCurrentUserAnonymous';

/** Once, as soon as somebody is signed in who is no guest: asks for a phone number where one is due, and finishes. */
export const useLeadOnAfterLogin = (finish: () => Promise<void>, isSigningIn: boolean) => {
  const navigation = useAuthNavigation();
  const userId = useCurrentUserId();
  const isAnonymous = useIsCurrentUserAnonymous();
  const hasLedOn = useRef(false);

  const leadOn = usePersistFn(async (uid: string) => {
    if (await connectPhoneNumber.resolver(uid))
      navigation.push('connectPhoneNumber', { onComplete: () => void finish().catch(onErrorAlert) });
    else await finish();
  });
  // Whoever comes back from the page for the phone number may sign in anew.
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        hasLedOn.current = false;
      }),
    [navigation],
  );
  useEffect(() => {
    if (!userId || isAnonymous || isSigningIn || hasLedOn.current) return;
    hasLedOn.current = true;
    leadOn(userId).catch(onErrorAlert);
  }, [userId, isAnonymous, isSigningIn, leadOn]);
};

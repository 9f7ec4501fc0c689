import { useRef } from 'react';
import { loginWithPhone } from '@/appComponents/login/loginWithPhone';
import { type PhoneConfirmation, useVerifyPhoneNumber } from '@/appComponents/login/useVerifyPhoneNumber';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { useOnboardingProgress } from '@/appComponents/onboarding/useOnboardingProgress';
import { useLoading } from '@/components/actions/useLoading';
import { useOnboardingNavigation } from '@/flows/onboarding/navigator/useOnboardingNavigation';
import { useShouldStartOnboardingAfterLogin } from '@/flows/onboarding/navigator/useShouldStartOnboardingAfterLogin';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { getSavedShareLinkId } from '@/services/campaigns/getSavedShareLinkId';
import { type Credential, cloud } from '@/services/cloud';
import { makeDebug } from '@/services/debug';
import { showAlert } from '@/services/errors/showAlert';

const debug = makeDebug('onboarding:phone');

/** An earlier sign-in, whose account will get the phone number. */
export interface EarlierSignIn {
  credential: Credential;
  scene: 'apple' | 'facebook';
}
interface SentCode {
  phoneNumber: string;
  confirmation: PhoneConfirmation;
  mergeToken: string | undefined;
}

/**
 * Returns a function that sends a code to a phone and opens the page that asks for it. The right code signs in and
 * opens the next page.
 */
export const usePhoneSignIn = (captchaId: string, earlier?: EarlierSignIn) => {
  const navigation = useOnboardingNavigation();
  const loading = useLoading();
  const { confirm } = useVerifyPhoneNumber();
  const { complete } = useOnboardingProgress();
  const shouldStartOnboarding = useShouldStartOnboardingAfterLogin();
  const sent = useRef<SentCode>(undefined);
  const isStarting = useRef(false);

  const whileLoading = async (work: () => Promise<void>) => {
    loading.show();
    try {
      await work();
    } finally {
      loading.hide();
    }
  };
  const send = async (phoneNumber: string, mergeToken?: string) => {
    const confirmation = await loginWithPhone(phoneNumber, captchaId);
    sent.current = { phoneNumber, confirmation, mergeToken };
    debug('sms code successfully sent');
  };

  const continueAfterSignIn = async ({ user, additionalUserInfo }: Credential) => {
    await OnboardingStateManager.shared.userLoggedIn(additionalUserInfo.isNewUser);
    const linkId = await getSavedShareLinkId();
    const userId = user.uid;
    const signIn = earlier ?? { credential: { additionalUserInfo }, scene: 'phone' as const };
    const { scene } = signIn;
    const { providerId } = signIn.credential.additionalUserInfo;
    if (!(await shouldStartOnboarding(userId))) {
      AnalyticEvents.default.newOnboardingLoginSuccess({ linkId, providerId, scene });
      complete(navigation);
      return;
    }
    if (earlier)
      AnalyticEvents.default.newOnboardingLoginConnectPhoneFinished({ sourceProviderId: providerId, userId });
    else
      AnalyticEvents.default.newOnboardingSignupAccountCreatedOnboardingStarted({
        linkId,
        providerId,
        scene,
        userId,
      });
    navigation.replace('_nameInfo');
  };

  const onVerify = usePersistFn((code: string) =>
    whileLoading(async () => {
      if (!sent.current) return;
      const { confirmation, mergeToken } = sent.current;
      const { credential } = await confirm(confirmation, earlier?.credential, mergeToken, code);
      await continueAfterSignIn(credential);
    }),
  );
  const onResendCode = usePersistFn(() =>
    whileLoading(async () => {
      if (sent.current) await send(sent.current.phoneNumber, sent.current.mergeToken);
    }),
  );

  /** Starts the sign-in. `phoneNumber` includes the calling code. */
  return usePersistFn(async (phoneNumber: string) => {
    // The loading overlay blocks presses, but not the Enter key.
    if (isStarting.current) return;
    isStarting.current = true;
    debug('begin logging in with phone: ', phoneNumber);
    try {
      if (!earlier)
        AnalyticEvents.default.newOnboardingLoginStarted({
          scene: 'phone',
          providerId: cloud.firebaseFull.auth.PhoneAuthProvider.PROVIDER_ID,
          linkId: await getSavedShareLinkId(),
        });
      await whileLoading(async () => {
        await send(phoneNumber, await earlier?.credential.user.getIdToken());
        navigation.navigate('_smsCode', {
          provideContinueWithCredential: earlier && (() => earlier.credential),
          onVerify,
          onResendCode,
        });
      });
    } catch (failure) {
      const { message } = (failure ?? {}) as { message?: string };
      showAlert(message || 'An error occurred while signing in you. Please try again later. ');
    } finally {
      isStarting.current = false;
    }
  });
};

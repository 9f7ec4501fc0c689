import { Suspense, useState } from 'react';
import { useAuthCaptchaId } from '@/appComponents/login/useAuthCaptchaId';
import { useBeginOnboardingPhase } from '@/appComponents/onboarding/useBeginOnboardingPhase';
import { usePhoneNumberInputs } from '@/components/forms/usePhoneNumberInputs';
import type { PhoneNumberPageParams } from '@/flows/onboarding/navigator/OnboardingParamList';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { OtherWaysToSignIn } from './OtherWaysToSignIn';
import { PhoneNumberPageContent } from './PhoneNumberPageContent';
import { usePhoneSignIn } from './usePhoneSignIn';

/** The page on which users sign in or up, with a phone number or with another provider. */
export const PhoneNumberPage = ({
  provideContinueWithCredential,
  continueWithScene,
}: PhoneNumberPageParams) => {
  const [earlier] = useState(() => {
    const credential = provideContinueWithCredential?.();
    return credential && continueWithScene && { credential, scene: continueWithScene };
  });
  const [captchaId] = useAuthCaptchaId();
  const { prefix, phone, isValid, onPrefixChange, onPhoneChange } = usePhoneNumberInputs();
  const signIn = usePhoneSignIn(captchaId, earlier);
  useBeginOnboardingPhase({ type: 'auth', step: earlier ? 'connect-phone' : 'phone' });
  usePageViewTracking((events) => events.newOnboardingLoginOrSignupPageViewed());
  return (
    <PhoneNumberPageContent
      prefix={prefix}
      phone={phone}
      isValid={isValid}
      captchaId={captchaId}
      isConnecting={!!earlier}
      onPrefixChange={onPrefixChange}
      onPhoneChange={onPhoneChange}
      onNext={() => signIn(prefix + phone)}
      otherWays={
        <Suspense>
          <OtherWaysToSignIn continued={earlier?.credential} />
        </Suspense>
      }
    />
  );
};

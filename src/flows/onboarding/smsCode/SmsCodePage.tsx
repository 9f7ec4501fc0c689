import { useBeginOnboardingPhase } from '@/appComponents/onboarding/useBeginOnboardingPhase';
import { useSmsCode } from '@/appComponents/smsCode/useSmsCode';
import { useOnPromise } from '@/components/actions/useOnPromise';
import type { SmsCodePageParams } from '@/flows/onboarding/navigator/OnboardingParamList';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { SmsCodePageContent } from './SmsCodePageContent';

export const SmsCodePage = ({ provideContinueWithCredential, onVerify, onResendCode }: SmsCodePageParams) => {
  const isConnecting = Boolean(provideContinueWithCredential?.());
  useBeginOnboardingPhase({
    type: 'auth',
    step: isConnecting ? 'connect-phone-sms-code-verify' : 'sms-code-verify',
  });
  usePageViewTracking((events) => events.newOnboardingEnterVerificationCodePageViewed());
  const { code, setCode, field, startAnew, errorMsg, autoVerified, backButtonPressed } = useSmsCode({
    onVerify,
  });
  const { onPromise: resend } = useOnPromise(async () => {
    await onResendCode();
    startAnew();
  });
  return (
    <SmsCodePageContent
      code={code}
      setCode={setCode}
      field={field}
      errorMsg={errorMsg}
      autoVerified={autoVerified}
      onResendCodePress={resend}
      onBackButtonPress={() => {
        backButtonPressed.current = true;
      }}
    />
  );
};

import { CaptchaPlace } from '@/appComponents/login/CaptchaPlace';
import { loginWithPhone } from '@/appComponents/login/loginWithPhone';
import { useAuthCaptchaId } from '@/appComponents/login/useAuthCaptchaId';
import type { PhoneConfirmation } from '@/appComponents/login/useVerifyPhoneNumber';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import PhoneNumberInput from '@/components/forms/PhoneNumberInput';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { usePhoneNumber } from '@/flows/onboarding/auth/usePhoneNumber';
import { StepPage } from '@/flows/onboarding/StepPage';
import { getCurrentUser } from '@/services/session/getCurrentUser';
import { ConnectingUser } from './ConnectingUser';

/**
 * A code that was sent, and the account that was signed in at that time, which will be merged into the phone's account.
 */
export interface PhoneConnection {
  confirmation: PhoneConfirmation;
  previousToken: string;
  previousUid: string;
  displayName?: string;
  email?: string;
}

export const PhoneNumberStep = ({ onSent }: { onSent: (connection: PhoneConnection) => void }) => {
  const { rpx } = useResponsiveContext();
  const [captchaId] = useAuthCaptchaId();
  const { inputs, number, isValid } = usePhoneNumber();
  const { loading, onPromise: sendCode } = useOnPromise(async () => {
    const user = getCurrentUser();
    if (!user) return;
    const previousToken = await user.getIdToken();
    onSent({
      confirmation: await loginWithPhone(number, captchaId),
      previousToken,
      previousUid: user.uid,
      displayName: user.displayName ?? undefined,
      email: user.email ?? undefined,
    });
  });
  return (
    <StepPage footer={<Button title="Next" disabled={!isValid} loading={loading} onPress={sendCode} />}>
      <ConnectingUser
        title="Confirm Phone Number"
        label="We will use this information to secure your account"
      >
        <PhoneNumberInput
          {...inputs}
          phone={{ ...inputs.phone, onSubmitEditing: () => isValid && !loading && sendCode() }}
          style={{ height: rpx(42) }}
        />
      </ConnectingUser>
      <CaptchaPlace id={captchaId} />
    </StepPage>
  );
};

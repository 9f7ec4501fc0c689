import { SMSCodeInput } from '@/appComponents/smsCode/SMSCodeInput';
import { useSmsCode } from '@/appComponents/smsCode/useSmsCode';
import { Button } from '@/components/buttons/Button';
import { ContainerWithErrorTip } from '@/components/forms/ContainerWithErrorTip';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { testId } from '@/domain/basics/testId';
import type { SmsParams } from '@/flows/onboarding/auth/AuthParamList';
import { LoginHeader } from '@/flows/onboarding/auth/LoginHeader';
import { StepPage } from '@/flows/onboarding/StepPage';
import { isE2ETesting } from '@/services/debugFlags/isE2ETesting';
import { kVerifiedSmsCode } from '@/services/signIn/recognisedCode$';
import { InputField } from './InputField';

const LoginSMSPage = ({ _confirmation }: SmsParams) => {
  const { rpx } = useResponsiveContext();
  const { code, setCode, field, autoVerified, finished, loading, isCodeFilled, errorMsg, onConfirm } =
    useSmsCode({ onVerify: _confirmation });
  return (
    <StepPage>
      <LoginHeader title="We sent you a code!" />
      <ContainerWithErrorTip errorMsg={errorMsg} style={{ marginTop: rpx(60) }}>
        {isE2ETesting() ? (
          <InputField testID={testId('login_sms_input')} value={code} onChangeText={setCode} />
        ) : (
          <SMSCodeInput ref={field} code={autoVerified ? kVerifiedSmsCode : code} setCode={setCode} />
        )}
      </ContainerWithErrorTip>
      <Button
        title={autoVerified ? 'Verified' : 'Enter'}
        testID={testId('login_sms_button')}
        disabled={!isCodeFilled}
        loading={autoVerified || loading || finished}
        onPress={() => onConfirm(code)}
        style={{ marginTop: rpx(30) }}
      />
    </StepPage>
  );
};

export default wrapNavigatorScreen(LoginSMSPage);

import { useEffect, useState } from 'react';
import { SMSCodeInput } from '@/appComponents/smsCode/SMSCodeInput';
import { isWrongCode, kSmsCodeLength } from '@/appComponents/smsCode/useSmsCode';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { Button } from '@/components/buttons/Button';
import type { StepParams } from '@/flows/onboarding/auth/AuthParamList';
import { StepPage } from '@/flows/onboarding/StepPage';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { kVerifiedSmsCode, recognisedCode$ } from '@/services/signIn/recognisedCode$';
import { ConnectingUser } from './ConnectingUser';
import { connectPhoneInProgress } from './connectPhoneInProgress';
import type { PhoneConnection } from './PhoneNumberStep';
import { useMergeAccounts } from './useMergeAccounts';

interface SMSStepProps extends StepParams {
  inProgress: PhoneConnection;
}

export const SMSStep = ({ inProgress, onComplete }: SMSStepProps) => {
  const [code, setCode] = useState('');
  const { isSwitched, isMerging, merge } = useMergeAccounts(inProgress, onComplete);
  useEffect(() => void connectPhoneInProgress.begin(), []);

  const { loading, onPromise: confirm } = useOnPromise(
    async (typed: string) => {
      // A code works only once: if the merge failed, retry only the merge.
      if (isSwitched) await merge();
      else await inProgress.confirmation.confirm(typed);
    },
    {
      onError: (failure) => {
        if (isWrongCode(failure)) setCode('');
        onErrorAlert(failure);
      },
    },
  );
  const confirmUntyped = usePersistFn((read: string) => {
    if (!read || loading || isSwitched) return;
    setCode(read);
    void confirm(read);
  });
  useEffect(() => {
    const reading = recognisedCode$.subscribe(confirmUntyped);
    return () => reading.unsubscribe();
  }, [confirmUntyped]);
  return (
    <StepPage
      footer={
        <Button
          title="Confirm"
          disabled={!isSwitched && code.length !== kSmsCodeLength}
          loading={loading || isMerging}
          onPress={() => confirm(code)}
        />
      }
    >
      <ConnectingUser
        title="We sent you a code"
        label="We sent a verification code to your number, please enter the code to verify"
      >
        <SMSCodeInput code={isMerging && !code ? kVerifiedSmsCode : code} setCode={setCode} />
      </ConnectingUser>
    </StepPage>
  );
};

import { useState } from 'react';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { StepParams } from '@/flows/onboarding/auth/AuthParamList';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { type PhoneConnection, PhoneNumberStep } from './PhoneNumberStep';
import { SMSStep } from './SMSStep';

/**
 * Connects a phone number to an account of another provider: signs in with the phone, then merges the earlier account
 * into the phone's account.
 */
const ConnectPhoneNumber = ({ onComplete }: StepParams) => {
  const [connection, setConnection] = useState<PhoneConnection>();
  usePageViewTracking((events) => events.oldVersionConnectPhoneNumberPageViewed());
  return connection ? (
    <SMSStep inProgress={connection} onComplete={onComplete} />
  ) : (
    <PhoneNumberStep onSent={setConnection} />
  );
};

export default wrapNavigatorScreen(ConnectPhoneNumber);

import { useState } from 'react';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { StepParams } from '@/flows/onboarding/auth/AuthParamList';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { type PhoneConnection, PhoneNumberStep } from './PhoneNumberStep';
import { SMSStep } from './SMSStep';

/** Gives a phone number to an account of another provider, by way of the phone's own account. */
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

import { useEffect } from 'react';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLogout } from '@/services/session/useLogout';
import { connectPhoneInProgress } from './connectPhoneInProgress';

/** Signs out a user who left the app halfway through connecting a phone number. */
export const useForceLogoutIfConnectPhoneIsInProgress = () => {
  const logout = useLogout();
  useEffect(() => {
    const leaveHalfAccount = async () => {
      if (await connectPhoneInProgress.read()) await logout();
    };
    leaveHalfAccount().catch(onErrorIgnore);
  }, [logout]);
};

import { useEffect } from 'react';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLogout } from '@/services/session/useLogout';
import { connectPhoneInProgress } from './connectPhoneInProgress';

/** Whoever left the app between two accounts signs in again. */
export const useForceLogoutIfConnectPhoneIsInProgress = () => {
  const logout = useLogout();
  useEffect(() => {
    const leaveHalfAccount = async () => {
      if (await connectPhoneInProgress.read()) await logout();
    };
    leaveHalfAccount().catch(onErrorIgnore);
  }, [logout]);
};

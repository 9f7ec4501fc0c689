import { useEffect } from 'react';
import { showAlert } from '@/services/errors/showAlert';
import { useIsCurrentUserAdminLogin } from '@/services/session/useIsCurrentUserAdminLogin';

/** Reminds an admin who is signed in on behalf of a user. */
export const AdminLoginAlert = () => {
  const isAdminLogin = useIsCurrentUserAdminLogin();
  useEffect(() => {
    if (isAdminLogin)
      showAlert('Remind', "You're currently logged in as admin and acting on behalf of this user!");
  }, [isAdminLogin]);
  return null;
};

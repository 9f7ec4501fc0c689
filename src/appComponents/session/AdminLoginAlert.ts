import { useEffect } from 'react';
import { showAlert } from '@/services/errors/showAlert';
import { useIsCurrentUserAdminLogin } from '@/services/session/useIsCurrentUserAdminLogin';

/** Whoever acts on behalf of a user must not forget it. */
export const AdminLoginAlert = () => {
  const isAdminLogin = useIsCurrentUserAdminLogin();
  useEffect(() => {
    if (isAdminLogin)
      showAlert('Remind', "You're currently logged in as admin and acting on behalf of this user!");
  }, [isAdminLogin]);
  return null;
};

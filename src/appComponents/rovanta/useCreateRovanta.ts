import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { useStoreFrontContext } from '@/appComponents/storefront/StoreFrontContext';
import { withConfirmationAsync } from '@/components/modals/withConfirmationAsync';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { isRovantaSetupFinished } from '@/domain/profile/isRovantaSetupFinished';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { currentUserId } from '@/services/session/currentUserId';
import { useCurrentUserPrivateProfile } from '@/services/session/useCurrentUserPrivateProfile';
import { clearWaitingForAppSetup } from './clearWaitingForAppSetup';

const askToReconnect = () =>
  withConfirmationAsync({
    title: 'Notice',
    message: 'Your rovanta connections have expired. Do you want to setup the connections again now?',
    confirmButtonText: 'Yes, setup now!',
    confirmButtonStyle: 'default',
    cancelButtonText: 'Do it later',
    cancelButtonStyle: 'destructive',
  });

/**
 * Returns a function that opens the page for a new auto-reply rule, or the setup if that is unfinished or its
 * connections have expired. Expired connections are noticed only inside the storefront. `isSetupOnly` opens only the
 * setup, without asking first.
 */
export const useCreateRovanta = (isSetupOnly = false) => {
  const navigation = useRootNavigation();
  const profile = useCurrentUserPrivateProfile();
  const storefront = useStoreFrontContext();
  const presentLogin = usePresentLogin();

  return usePersistFn(async () => {
    if (!currentUserId()) return presentLogin().catch(onErrorIgnore);
    if (!profile?.id) return;
    const isActive = storefront?.isRovantaConnectionsActive;
    const isExpired = isActive === false;
    if (!isExpired && isRovantaSetupFinished(profile)) {
      if (isSetupOnly) return;
      clearWaitingForAppSetup(profile).catch(onErrorIgnore);
      return navigation.navigate('createRovanta');
    }
    if (isExpired && !isSetupOnly && !(await askToReconnect())) return;
    navigation.navigate('setupRovanta', {
      isActive,
      // Only the Home tab checks the connections by itself. On other tabs they would still count as expired.
      onFinished: () => void storefront?.checkRovanta(),
    });
  });
};

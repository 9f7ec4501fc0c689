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
 * The way to a new auto-reply rule, through the setup where that is needed. Only the storefront knows of
 * expired connections. `isSetupOnly` is for a caller that has told the seller so: it neither asks nor skips the setup.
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
      // Only the Home tab checks by itself: any other one would go on calling the connections expired.
      onFinished: () => void storefront?.checkRovanta(),
    });
  });
};

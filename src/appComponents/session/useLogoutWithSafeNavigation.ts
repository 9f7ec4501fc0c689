import { useOnboardingContext } from '@/appComponents/onboarding/useOnboardingContext';
import { useCleanStackAndPush } from '@/components/navigation/useCleanStackAndPush';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useLogout } from '@/services/session/useLogout';

/** Logs out and leaves the pages of the user who left. */
export const useLogoutWithSafeNavigation = () => {
  const navigation = useRootNavigation();
  const cleanStackAndPush = useCleanStackAndPush();
  const logout = useLogout();
  const { authenticationRequired, reset } = useOnboardingContext();
  return usePersistFn(async () => {
    await logout({ safeForNavigate: true });
    reset();
    if (authenticationRequired) cleanStackAndPush(navigation, 'onboarding', {});
    else navigation.navigate('home');
  });
};

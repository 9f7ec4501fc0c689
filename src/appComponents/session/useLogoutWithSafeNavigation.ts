import { useOnboardingContext } from '@/appComponents/onboarding/useOnboardingContext';
import { useCleanStackAndPush } from '@/components/navigation/useCleanStackAndPush';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useLogout } from '@/services/session/useLogout';

/** Returns a function that signs the user out and leaves their pages. */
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

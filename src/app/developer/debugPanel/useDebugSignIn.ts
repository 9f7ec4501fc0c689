import { useOnboardingProgress } from '@/appComponents/onboarding/useOnboardingProgress';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { useIsMobilePhone } from '@/components/layout/useIsMobilePhone';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { sleep } from '@/services/async/sleep';
import { type Credential, cloud } from '@/services/cloud';
import { useLogout } from '@/services/session/useLogout';
import { useReturnToFirstPage } from './useReturnToFirstPage';

/** Signs the device in as another account, and goes where a usual sign-in would lead. */
export const useDebugSignIn = (signIn: (auth: typeof cloud.auth) => Promise<Credential>) => {
  const navigation = useRootNavigation();
  const returnToFirstPage = useReturnToFirstPage();
  const isPhone = useIsMobilePhone();
  const logout = useLogout();
  const { complete } = useOnboardingProgress();
  return useOnPromise(async () => {
    await logout({ safeForNavigate: true });
    await signIn(cloud.auth);
    if (isPhone) return complete(navigation);
    returnToFirstPage();
    await sleep(1000);
    navigation.push('_auth', { screen: 'login', params: {} });
  });
};

import { useEffect } from 'react';
import { firstValueFrom } from 'rxjs';
import { usePresentLogin } from '@/appComponents/login/usePresentLogin';
import { clearWaitingForAppSetup } from '@/appComponents/rovanta/clearWaitingForAppSetup';
import { useNavigateToStorefront } from '@/appComponents/storefront/useNavigateToStorefront';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useLeaveThen } from '@/components/navigation/useLeaveThen';
import { isRovantaSetupFinished } from '@/domain/profile/isRovantaSetupFinished';
import { sleep } from '@/services/async/sleep';
import { docDataWithIdMaybe } from '@/services/cloud';
import { CancelError } from '@/services/errors/CancelError';
import { errorMessage } from '@/services/errors/errorMessage';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { showAlert } from '@/services/errors/showAlert';
import { userPrivateProfileDoc } from '@/services/profiles/userPrivateProfileDoc';
import { currentUserId } from '@/services/session/currentUserId';
import { requireUserId } from '@/services/session/requireUserId';

/** How long the sign-in takes to close, in ms. Until then, Back would return to it. */
const PAGE_GONE = 500;
const CARD_GONE = 1000;

/**
 * Opened by a link to create a rule: asks for a sign-in if needed, then opens the storefront and, over it, the new rule
 * or the unfinished setup. All of this happens after the page itself has closed.
 */
const RovantaStartupPage = () => {
  const navigation = useAppModalNavigation();
  const leaveThen = useLeaveThen();
  const presentLogin = usePresentLogin();
  const navigateToStorefront = useNavigateToStorefront();
  const isMobile = useIsMobileLayout();

  /** Resolves to whether the user has signed in. */
  const signIn = async () => {
    try {
      await presentLogin({
        skipOnboarding: true,
        title: 'Please login your account and then continue to create rovanta',
      });
      await sleep(isMobile ? PAGE_GONE : CARD_GONE);
      return true;
    } catch (failure) {
      if (!(failure instanceof CancelError))
        showAlert(`Sorry, an error occurred while login: ${errorMessage(failure)}`);
      else if (navigation.canGoBack()) navigation.goBack();
      return false;
    }
  };

  const open = async () => {
    navigateToStorefront();
    const profile = await firstValueFrom(docDataWithIdMaybe(userPrivateProfileDoc(requireUserId())));
    if (!profile) return;
    if (!isRovantaSetupFinished(profile)) return navigation.navigate('setupRovanta');
    await clearWaitingForAppSetup(profile);
    navigation.navigate('createRovanta');
  };

  const start = async () => {
    if (!currentUserId() && !(await signIn())) return;
    await open();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a link is followed once
  useEffect(() => leaveThen(() => start().catch(onErrorIgnore)), []);
  return null;
};
export default RovantaStartupPage;

import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { connectPhoneNumber } from '@/appComponents/onboarding/presenter/connectPhoneNumber';
import { useOnboardingProgress } from '@/appComponents/onboarding/useOnboardingProgress';
import { useOnPromise } from '@/components/actions/useOnPromise';
import { useOnboardingNavigation } from '@/flows/onboarding/navigator/useOnboardingNavigation';
import { useShouldStartOnboardingAfterLogin } from '@/flows/onboarding/navigator/useShouldStartOnboardingAfterLogin';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { getSavedShareLinkId } from '@/services/campaigns/getSavedShareLinkId';
import { makeDebug } from '@/services/debug';
import type { ProviderSignInResult } from './ProviderSignInResult';

const debug = makeDebug('onboarding:auth');

/**
 * Signs in with another provider's account, then opens the next page. Returns whether that is running, and a function
 * that starts it.
 */
export const useThirdPartySignIn = (
  scene: ProviderSignInResult['scene'],
  signIn: () => Promise<ProviderSignInResult | undefined>,
) => {
  const navigation = useOnboardingNavigation();
  const { complete } = useOnboardingProgress();
  const shouldStartOnboarding = useShouldStartOnboardingAfterLogin();

  const continueAfterSignIn = async ({ credential, providerId, linkId }: ProviderSignInResult) => {
    const savedLinkId = await getSavedShareLinkId();
    const { user, additionalUserInfo } = credential;
    const { isNewUser } = additionalUserInfo;
    const userId = user.uid;
    debug('%s signin successful, uid: %s, new user: %s', scene, userId, isNewUser);

    if (await connectPhoneNumber.resolver(userId)) {
      AnalyticEvents.default.newOnboardingLoginConnectPhoneStarted({
        sourceProviderId: additionalUserInfo.providerId,
      });
      navigation.push('_phoneNumber', {
        provideContinueWithCredential: () => credential,
        continueWithScene: scene,
      });
      return;
    }
    debug('phone number confirmation skipped');
    await OnboardingStateManager.shared.userLoggedIn(isNewUser);
    if (await shouldStartOnboarding(userId)) {
      debug('continuing onboarding... ');
      AnalyticEvents.default.newOnboardingSignupAccountCreatedOnboardingStarted({
        linkId: savedLinkId,
        providerId,
        scene,
        userId,
      });
      navigation.push('_nameInfo');
      return;
    }
    debug('sign in completed');
    AnalyticEvents.default.newOnboardingLoginSuccess({ providerId, scene, linkId });
    complete(navigation);
  };

  const { loading, onPromise } = useOnPromise(async () => {
    debug('begin %s signin... ', scene);
    const result = await signIn();
    if (result) await continueAfterSignIn(result);
    else debug('%s signin canceled or failed', scene);
  });
  return [loading, onPromise] as const;
};

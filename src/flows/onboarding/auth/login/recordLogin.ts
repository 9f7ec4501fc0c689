import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import type { ProviderSignInResult } from '@/flows/onboarding/providers/ProviderSignInResult';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

interface SignInResult extends Omit<ProviderSignInResult, 'scene'> {
  scene: ProviderSignInResult['scene'] | 'phone';
}

export const onLoginBegin = (providerId: string, linkId?: string | null) =>
  AnalyticEvents.default.onboardingLoginStarted({ providerId, linkId });

export const onLoginEnd = async ({ credential, providerId, scene, linkId }: SignInResult) => {
  const { user, additionalUserInfo } = credential;
  const { isNewUser } = additionalUserInfo;
  await OnboardingStateManager.shared.userLoggedIn(isNewUser);
  if (isNewUser)
    AnalyticEvents.default.onboardingSignupAccountCreatedOnboardingStarted({
      userId: user.uid,
      providerId,
      linkId,
      scene,
    });
  else AnalyticEvents.default.onboardingLoginSuccess({ providerId, linkId, scene });
};

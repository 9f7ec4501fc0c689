import { useOnboardingHasCompletion } from '@/appComponents/onboarding/useOnboardingHasCompletion';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useStatusBarStyle } from '@/components/navigation/useStatusBarStyle';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { GettingStartedPageContent } from './GettingStartedPageContent';

/** The first page that a new user sees. */
export const GettingStartedPage = () => {
  const navigation = useAppModalNavigation();
  const userId = useCurrentUserId();
  const hasCompletion = useOnboardingHasCompletion();
  useStatusBarStyle('dark');
  usePageViewTracking((events) => events.newOnboardingGetStartedPageViewed());

  // The sign-up's own stack has neither "home" nor "onboarding", so `replace` acts on the root stack and replaces the
  // whole sign-up.
  const getStarted = () => {
    if (userId) return navigation.replace('home');
    navigation.replace('onboarding', { initialRouteName: '_phoneNumber' });
    AnalyticEvents.default.newOnboardingLoginCtaPressed();
  };
  return (
    <GettingStartedPageContent
      getStartedButtonText={hasCompletion && !userId ? 'Login' : undefined}
      onGetStartedPress={getStarted}
    />
  );
};

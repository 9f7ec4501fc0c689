import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { StepParams } from '@/flows/onboarding/auth/AuthParamList';
import { withSkipButton } from '@/flows/onboarding/stepHeader';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { OnboardingFollowStorePageContent } from './OnboardingFollowStorePageContent';
import { reportFollowStep } from './reportFollowStep';
import { useRecommendedStores } from './useRecommendedStores';

const FollowStorePage = (params: StepParams) => {
  const stores = useRecommendedStores(useCurrentUserId() ?? '');
  usePageViewTracking((events) => events.oldVersionFollowStoresPageViewed());
  return <OnboardingFollowStorePageContent {...params} stores={stores ?? []} loading={!stores} />;
};

export const OnboardingFollowStorePage = wrapNavigatorScreen(
  FollowStorePage,
  withSkipButton(() => void reportFollowStep('skipped', 0)),
);

import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { featureFlags } from '@/services/publicConfig/featureFlags';

export const hasActivity =
  featureFlags.enableGiveawayForUpcomingShow || featureFlags.enableGiveawayForLiveShow;

export const ActivityScreens = {
  _activitiesForBuyer: wrapLazyNavigatorScreen(
    lazy(() => import('./WiredActivitiesForBuyerPage')),
    { title: 'Activity' },
  ),
  _activitiesForSeller: wrapLazyNavigatorScreen(
    lazy(() => import('./WiredActivitiesForSellerPage')),
    { title: 'Activity' },
  ),
};

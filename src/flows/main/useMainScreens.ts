import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import type { HomeTabParamList } from '@/components/navigation/routes';
import { wrapLazyBottomTabNavigatorScreen } from '@/components/navigation/wrapLazyBottomTabNavigatorScreen';
import type { PageScreen } from '@/components/navigation/wrapPage';
import { DiscoveryPageV2 } from '@/flows/discovery/DiscoveryPageV2';
import { ShoppingPage } from '@/flows/shop/ShoppingPage';
import { VideoFeedsPage } from '@/flows/videos/feed/VideoFeedsPage';
import { OwnPage } from './OwnPage';

type Tabs = Partial<Record<keyof HomeTabParamList, PageScreen>>;

/** The main tabs in their order. */
const tabs: Tabs = {
  videoFeeds: VideoFeedsPage,
  discovery: DiscoveryPageV2,
  shop: ShoppingPage,
};
/** Wide layouts have a button for the person's own page in the header. */
const phoneTabs: Tabs = { ...tabs, user: wrapLazyBottomTabNavigatorScreen(OwnPage) };

export const useMainScreens = () => (useIsMobileLayout() ? phoneTabs : tabs);

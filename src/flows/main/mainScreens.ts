import type { HomeTabParamList } from '@/components/navigation/routes';
import { wrapLazyBottomTabNavigatorScreen } from '@/components/navigation/wrapLazyBottomTabNavigatorScreen';
import type { PageScreen } from '@/components/navigation/wrapPage';
import { DiscoveryPageV2 } from '@/flows/discovery/DiscoveryPageV2';
import { ShoppingPage } from '@/flows/shop/ShoppingPage';
import { VideoFeedsPage } from '@/flows/videos/feed/VideoFeedsPage';
import { OwnPage } from './OwnPage';

/** The main tabs in their order. Phone and wide layouts share them, so that turning a phone keeps the page open. */
export const mainScreens: Record<keyof HomeTabParamList, PageScreen> = {
  videoFeeds: VideoFeedsPage,
  discovery: DiscoveryPageV2,
  shop: ShoppingPage,
  user: wrapLazyBottomTabNavigatorScreen(OwnPage),
};

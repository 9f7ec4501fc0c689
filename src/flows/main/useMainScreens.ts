import { lazy } from 'react';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import type { HomeTabParamList } from '@/components/navigation/routes';
import { wrapLazyBottomTabNavigatorScreen } from '@/components/navigation/wrapLazyBottomTabNavigatorScreen';
import type { PageScreen } from '@/components/navigation/wrapPage';
import { isSeller } from '@/domain/profile/isSeller';
import { DiscoveryPageV2 } from '@/flows/discovery/DiscoveryPageV2';
import { ShoppingPage } from '@/flows/shop/ShoppingPage';
import { VideoFeedsPage } from '@/flows/videos/feed/VideoFeedsPage';
import { getInitialPath } from '@/services/linking/initialUrlState';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

type Tabs = Partial<Record<keyof HomeTabParamList, PageScreen>>;

/** The main tabs in their order. */
const tabs: Tabs = {
  videoFeeds: VideoFeedsPage,
  discovery: DiscoveryPageV2,
  shop: ShoppingPage,
};
/** Wide layouts have a button for the person's own page in the header. */
const buyerTabs: Tabs = {
  ...tabs,
  user: wrapLazyBottomTabNavigatorScreen(
    lazy(() => import('@/flows/ownPage/userFront/UserFrontPageContent')),
  ),
};
const sellerTabs: Tabs = {
  ...tabs,
  user: wrapLazyBottomTabNavigatorScreen(
    lazy(() => import('@/flows/ownPage/storefront/StoreFrontPageContent')),
  ),
};

/** A storefront's address shows one even before it is known who is signed in. */
const useHasStorefront = () => {
  const profile = useCurrentUserProfile();
  return (!!profile && isSeller(profile)) || !!getInitialPath()?.startsWith('/storefront');
};

export const useMainScreens = () => {
  const isMobile = useIsMobileLayout();
  const hasStorefront = useHasStorefront();
  if (!isMobile) return tabs;
  return hasStorefront ? sellerTabs : buyerTabs;
};

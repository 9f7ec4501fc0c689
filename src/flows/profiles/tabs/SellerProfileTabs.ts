import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorTab } from '@/components/navigation/wrapLazyNavigatorTab';
import { profileTabOptions } from './profileTabOptions';

export const SellerStorefrontTab = wrapLazyNavigatorTab(
  lazy(() => import('@/flows/profiles/storefrontTab/SellerStorefrontTabContent')),
  profileTabOptions('Store'),
);
export const SellerFeedsTab = wrapLazyNavigatorTab(
  lazy(() => import('./SellerFeedsTabContent')),
  profileTabOptions('Feed'),
);
export const SellerClipsTab = wrapLazyNavigatorTab(
  lazy(() => import('./SellerClipsTabContent')),
  profileTabOptions('Clips'),
);
export const SellerShowsTab = wrapLazyNavigatorTab(
  lazy(() => import('./SellerShowsTabContent')),
  profileTabOptions('Shows'),
);

/** In the order in which they stand side by side. */
export const SellerProfileTabs = {
  Main: SellerStorefrontTab,
  Feeds: SellerFeedsTab,
  Clips: SellerClipsTab,
  Shows: SellerShowsTab,
};

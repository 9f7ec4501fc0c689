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

/** The tabs of a seller's profile, from left to right. */
export const SellerProfileTabs = {
  Main: SellerStorefrontTab,
  Feeds: SellerFeedsTab,
  Clips: SellerClipsTab,
  Shows: SellerShowsTab,
};

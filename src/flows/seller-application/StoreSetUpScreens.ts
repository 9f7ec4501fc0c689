import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

/** The pages on which a seller sets up the store. Both the settings and the new seller's checklist contain them. */
export const StoreSetUpScreens = {
  _storeReel: wrapLazyNavigatorScreen(
    lazy(() => import('./storeReel/StoreReelSettingsPage')),
    { headerShown: false },
  ),
  _storeInfo: wrapLazyNavigatorScreen(
    lazy(() => import('./storeInfo/WiredStoreInfoSettingsPage')),
    { title: 'Store Info' },
  ),
  _storeCategorySettings: wrapLazyNavigatorScreen(
    lazy(() => import('./categories/StoreCategoriesSettingsPage')),
    { title: 'Store Categories' },
  ),
  _seller_businessLocation: wrapLazyNavigatorScreen(
    lazy(() => import('./shipping/BusinessLocationSettingsPage')),
    { title: 'Business Location' },
  ),
  _shippingOptions: wrapLazyNavigatorScreen(
    lazy(() => import('./shipping/ShippingOptionsSettingsPage')),
    { title: 'Shipping options' },
  ),
  _storefrontListings: wrapLazyNavigatorScreen(
    lazy(() => import('./storefront/StorefrontListingsPage')),
    { title: 'Storefront' },
  ),
};

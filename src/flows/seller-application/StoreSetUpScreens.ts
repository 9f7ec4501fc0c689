import { forSignedInUser } from '@/appComponents/login/SignedInOnly';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

/** The pages on which a seller sets up the store. Both the settings and the new seller's checklist contain them. */
export const StoreSetUpScreens = {
  // Without `forSignedInUser`, which would hide the page's own back button from signed-out users. It isn't needed
  // either: the page sends each video for the seller who chose it.
  _storeReel: wrapLazyNavigatorScreen(
    lazy(() => import('./storeReel/StoreReelSettingsPage')),
    { headerShown: false },
  ),
  _storeInfo: wrapLazyNavigatorScreen(
    forSignedInUser(lazy(() => import('./storeInfo/WiredStoreInfoSettingsPage'))),
    { title: 'Store Info' },
  ),
  _storeCategorySettings: wrapLazyNavigatorScreen(
    forSignedInUser(lazy(() => import('./categories/StoreCategoriesSettingsPage'))),
    { title: 'Store Categories' },
  ),
  _seller_businessLocation: wrapLazyNavigatorScreen(
    forSignedInUser(lazy(() => import('./shipping/BusinessLocationSettingsPage'))),
    { title: 'Business Location' },
  ),
  _shippingOptions: wrapLazyNavigatorScreen(
    forSignedInUser(lazy(() => import('./shipping/ShippingOptionsSettingsPage'))),
    { title: 'Shipping options' },
  ),
  _storefrontListings: wrapLazyNavigatorScreen(
    forSignedInUser(lazy(() => import('./storefront/StorefrontListingsPage'))),
    { title: 'Storefront' },
  ),
};

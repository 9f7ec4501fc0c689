import { lazy } from 'react';
import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

/** The pages that end a purchase. */
export const resultScreens = {
  _purchaseSuccess: wrapLazyNavigatorScreen(
    lazy(() => import('./PurchaseSuccessPageContent')),
    screenOptionsForLightMode({ headerShown: false, title: ' ' }),
  ),
  _purchaseFailed: wrapLazyNavigatorScreen(
    lazy(() => import('./PurchaseFailedPageContent')),
    screenOptionsForLightMode({ headerShown: false, title: '' }),
  ),
  _purchaseSoldOut: wrapLazyNavigatorScreen(
    lazy(() => import('./PurchaseSoldOutPageContent')),
    screenOptionsForLightMode({ headerShown: false, title: '' }),
  ),
};

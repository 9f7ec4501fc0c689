import { screenOptionsForLightMode } from '@/components/header/screenOptionsForLightMode';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { PurchaseSuccessPage } from './PurchaseSuccessPage';
import type { PurchaseSuccessParams } from './PurchaseSuccessParams';

/** The pages that end a purchase. */
export const resultScreens = {
  _purchaseSuccess: PurchaseSuccessPage,
  _purchaseFailed: wrapLazyNavigatorScreen(
    lazy(() => import('./PurchaseFailedPageContent')),
    screenOptionsForLightMode({ headerShown: false, title: '' }),
  ),
  _purchaseSoldOut: wrapLazyNavigatorScreen(
    lazy(() => import('./PurchaseSoldOutPageContent')),
    screenOptionsForLightMode({ headerShown: false, title: '' }),
  ),
};

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _purchaseSuccess: PurchaseSuccessParams;
    _purchaseFailed: { error: unknown };
    _purchaseSoldOut: { error: unknown };
  }
}

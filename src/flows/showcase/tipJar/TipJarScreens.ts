import { forOneUser } from '@/appComponents/login/SignedInOnly';
import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import type { TipJarSuccessParams } from './TipJarSuccessPage';

const overThePage = { title: ' ', headerTransparent: true };

/** The action sheet's screens for creating a tip jar and for giving a tip. */
export const TipJarScreens = {
  _tipJarCreate: wrapLazyNavigatorScreen(
    lazy(() => import('./TipJarCreatePage')),
    overThePage,
  ),
  _tipJarDetail: wrapLazyNavigatorScreen(
    lazy(() => import('./TipJarDetailPage')),
    overThePage,
  ),
  _tipJarPurchase: wrapLazyNavigatorScreen(forOneUser(lazy(() => import('./TipJarPurchasePage'))), {
    title: 'Tip Jar',
  }),
  _tipJarSuccess: wrapLazyNavigatorScreen(
    lazy(() => import('./TipJarSuccessPage')),
    overThePage,
  ),
};

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _tipJarCreate: undefined;
    _tipJarDetail: undefined;
    /** The tip, in dollars. */
    _tipJarPurchase: { quantity: number };
    _tipJarSuccess: TipJarSuccessParams;
  }
}

import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

/** Sellers withdraw in the dashboard: nothing in the app leads from the first page to the other three. */
export const SellerPayoutMethodScreens = {
  _payout_method: wrapLazyNavigatorScreen(
    lazy(() => import('./SellerPayoutMethodPage')),
    { title: 'Payout' },
  ),
  _payout_withdraw: wrapLazyNavigatorScreen(
    lazy(() => import('./SellerPayoutWithdrawPage')),
    { title: 'Withdraw' },
  ),
  _payout_confirmation: wrapLazyNavigatorScreen(
    lazy(() => import('./SellerPayoutConfirmationPage')),
    { title: 'Confirmation' },
  ),
  _payout_success: wrapLazyNavigatorScreen(
    lazy(() => import('./SellerPayoutSuccessPage')),
    { title: ' ' },
  ),
};

import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

/**
 * Sellers withdraw money in the web dashboard. In the app, nothing leads from the payout page to the other three
 * pages.
 */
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

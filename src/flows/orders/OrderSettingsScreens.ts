import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';

/** The order pages in the stack of the settings. */
export const OrderSettingsScreens = {
  // The flow brings its own headers.
  ordersFlow: wrapLazyNavigatorScreen(
    lazy(() => import('./OrdersFlowContent')),
    { headerShown: false },
  ),
  _sentReviews: wrapLazyNavigatorScreen(
    lazy(() => import('./sentReviews/SentReviewsPage')),
    { title: 'Sent Reviews' },
  ),
  _myAllSentReviews: wrapLazyNavigatorScreen(
    lazy(() => import('./sentReviews/MyAllSentReviewsPage')),
    { title: 'Sent Reviews' },
  ),
};

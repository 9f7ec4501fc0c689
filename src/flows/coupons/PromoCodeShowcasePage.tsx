import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { WiredEnterNewPromoCodeHeaderRightButton } from './WiredEnterNewPromoCodeHeaderRightButton';

const WiredPromoCodePageContent = lazy(() => import('./WiredPromoCodePageContent'));

const MyPromoCodes = () => {
  usePageViewTracking((events) => events.myPromoCodesActionSheetViewed());
  return <WiredPromoCodePageContent />;
};

export const PromoCodeShowcasePage = wrapLazyNavigatorScreen(MyPromoCodes, {
  title: 'My Promo Codes',
  headerRight: () => <WiredEnterNewPromoCodeHeaderRightButton />,
});

import { lazy } from '@/components/navigation/lazy';
import { wrapLazyNavigatorScreen } from '@/components/navigation/wrapLazyNavigatorScreen';
import { WiredEnterNewPromoCodeHeaderRightButton } from '@/flows/coupons/WiredEnterNewPromoCodeHeaderRightButton';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';

const WiredPromoCodePageContent = lazy(() => import('@/flows/coupons/WiredPromoCodePageContent'));

const PromoCodes = () => {
  usePageViewTracking((events) => events.userMyPromoCodedPageViewed());
  return <WiredPromoCodePageContent />;
};

export const PromoCodeSettingsPage = wrapLazyNavigatorScreen(PromoCodes, {
  title: 'My Promo Codes',
  headerRight: () => <WiredEnterNewPromoCodeHeaderRightButton />,
});

import { memo } from 'react';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { PromoCodeSubmissionHandler } from './PromoCodeSubmissionHandler';

interface PromoCodeSettingsViewProps {
  onCouponRedeemed?: (coupon: UniversalRedeemedCoupon) => void;
  autoFocus?: boolean;
}

export const PromoCodeSettingsView = memo(({ onCouponRedeemed, autoFocus }: PromoCodeSettingsViewProps) => {
  usePageViewTracking((events) => events.userEnterPromoCodePageViewed());
  return (
    <PromoCodeSubmissionHandler
      autoFocus={autoFocus}
      onSuccessfulSubmission={(coupon) => {
        AnalyticEvents.default.userSettingsPromoCodeAdded();
        onCouponRedeemed?.(coupon);
      }}
    />
  );
});

import { useMemo } from 'react';
import { map } from 'rxjs';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { UniversalRedeemableCoupon } from '@/domain/coupon/UniversalRedeemableCoupon';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { PromoCodePageContent } from './PromoCodePageContent';
import type { RelatedPromoCodeParams } from './PromoCodeParamList';
import { Locked, Ready, Redeemable, ZeroLeft } from './promoCodeCellPresets';
import { usePromoCodeNavigation } from './usePromoCodeNavigation';

const toEntry = (offered: UniversalRedeemableCoupon) => ({
  id: offered.couponId,
  coupon: offered.coupon,
  offered,
});

const renderCoupon = ({ item: { coupon, offered } }: { item: ReturnType<typeof toEntry> }) => {
  const { Status } = UniversalRedeemableCoupon;
  if (offered.status === Status.Redeemed) return <Ready coupon={coupon} />;
  if (offered.status === Status.Nonredeemable) return <Locked coupon={coupon} />;
  if (coupon.quantity && coupon.redeemedQuantity >= coupon.quantity) return <ZeroLeft coupon={coupon} />;
  return <Redeemable coupon={coupon} />;
};

/** The coupons that the show's seller offers, each with its status for the buyer. */
const RelatedPromoCodePageContent = ({ showRelatedCoupons$ }: RelatedPromoCodeParams) => {
  const navigation = usePromoCodeNavigation();
  const { type } = useCurrentShow();
  const coupons$ = useMemo(
    () => showRelatedCoupons$.pipe(map((coupons) => coupons.map(toEntry))),
    [showRelatedCoupons$],
  );
  usePageViewTracking((events) => {
    if (type === 'liveShow') events.liveShowPagePromoCodesActionSheetViewed();
    if (type === 'upcomingShow') events.upcomingShowPagePromoCodesActionSheetViewed();
  });
  return (
    <PromoCodePageContent
      coupons$={coupons$}
      renderCoupon={renderCoupon}
      emptyText="No promos to redeem yet."
      onPressCoupon={({ offered }) =>
        navigation.push('_promoCode_redeemableDetail', {
          coupon: offered,
          onPageViewed: (events) => events.addPromoPageViewed(),
        })
      }
    />
  );
};
export default RelatedPromoCodePageContent;

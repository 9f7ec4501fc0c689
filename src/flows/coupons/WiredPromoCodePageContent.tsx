/*
 * Lists the coupons that the signed-in buyer has redeemed, with a badge for those that are used or
 * expired. The stream of coupons goes to `PromoCodePageContent` as it is, and a pressed coupon
 * travels to the detail page in the route params.
 */
import { PromoCodeCell } from '@/appComponents/coupons/PromoCodeCell';
import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { UniversalCoupon } from '@/domain/coupon/UniversalCoupon';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { PromoCodePageContent } from './PromoCodePageContent';
import { Expired, Used } from './promoCodeCellPresets';
import { usePromoCodeNavigation } from './usePromoCodeNavigation';

const renderCoupon = ({ item: { coupon, usedAt } }: { item: UniversalRedeemedCoupon }) => {
  // The order matters: a coupon that was used and has expired since is shown as used.
  if (usedAt) return <Used coupon={coupon} />;
  if (UniversalCoupon.isExpired(coupon)) return <Expired coupon={coupon} />;
  return <PromoCodeCell coupon={coupon} />;
};

/**
 * A component of its own, so that its hooks run only once `SignedInOnly` calls its child function.
 */
const OwnPromoCodes = () => {
  const navigation = usePromoCodeNavigation();
  const { couponServiceHelper } = useServiceFactory();
  return (
    <PromoCodePageContent
      coupons$={couponServiceHelper.myCoupons$}
      renderCoupon={renderCoupon}
      emptyText="No redeemed promos yet."
      onPressCoupon={({ coupon }) => navigation.push('_promoCode_detail', { coupon })}
    />
  );
};

/** The buyer's own coupons. */
const WiredPromoCodePageContent = () => <SignedInOnly>{() => <OwnPromoCodes />}</SignedInOnly>;
export default WiredPromoCodePageContent;

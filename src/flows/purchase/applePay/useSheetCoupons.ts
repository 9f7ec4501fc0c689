import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import { CouponType } from '@/domain/enums/orders';
import { sleep } from '@/services/async/sleep';
import { usePersistFn } from '@/services/async/usePersistFn';
import { getMyAvailableCoupons } from '@/services/coupons/getMyAvailableCoupons';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** In ms. A coupon that was just redeemed takes a moment to appear among the buyer's own. */
const ARRIVAL = 1000;

const findHeld = async (code: string): Promise<UniversalRedeemedCoupon[]> => {
  const held = await getMyAvailableCoupons();
  return held
    .filter(({ coupon }) => coupon.type !== CouponType.DiscountPercent)
    .filter(({ coupon }) => coupon.code?.toLowerCase() === code.toLowerCase())
    .slice(0, 1);
};

/**
 * Returns a function that finds the coupon for a code typed into the Apple Pay sheet, and redeems it first if needed.
 * Resolves to a list with one coupon at most.
 */
export const useSheetCoupons = () => {
  const show = useCurrentShow();
  const { couponServiceHelper } = useServiceFactory();
  return usePersistFn(async (code: string) => {
    if (!code) return [];
    const held = await findHeld(code);
    if (held.length) return held;
    await couponServiceHelper.redeemCode(code, { inShow: show });
    await sleep(ARRIVAL);
    return findHeld(code);
  });
};

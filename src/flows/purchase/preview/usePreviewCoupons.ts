import type { PurchasePreviewCouponCellProps } from '@/appComponents/coupons/PurchasePreviewCouponCell';
import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';

type Change = (current: PurchaseContext) => PurchaseContext;

/** The props of a checkout's coupon row. Each change clears the fees, which are then fetched again. */
export const usePreviewCoupons = (
  { usableCoupons, coupons }: PurchaseContext,
  updateContext: (change: Change) => void,
) => {
  const change = (choose: (held: UniversalRedeemedCoupon[]) => UniversalRedeemedCoupon[]) =>
    updateContext((current) => ({
      ...current,
      coupons: choose(current.coupons),
      fees: undefined,
      error: undefined,
    }));
  const onSelectedCoupon = (coupon: UniversalRedeemedCoupon) => change((held) => [...held, coupon]);
  return {
    selectableCoupons: usableCoupons,
    selectedCoupons: coupons,
    onSelectedCoupon,
    onCouponRedeemed: onSelectedCoupon,
    onUnselectedCoupon: ({ id }) => change((held) => held.filter((one) => one.id !== id)),
  } satisfies PurchasePreviewCouponCellProps;
};

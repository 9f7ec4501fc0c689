import type { UniversalRedeemedCoupon } from '@/domain/coupon/UniversalRedeemedCoupon';
import type { OrderInfo } from '@/flows/purchase/fees/useWiredRefetchOrderInfo';

/** Chooses the buyer's first usable coupon until the buyer, or the server, chooses otherwise. */
export const createAutomaticCoupon = () => {
  let isOver = false;
  /** The coupon that was selected automatically. Null if the first response had none to offer. */
  let first: UniversalRedeemedCoupon | null | undefined;
  return {
    end: () => {
      isOver = true;
    },
    choose: (info: OrderInfo): OrderInfo => {
      if (isOver) return info;
      const { coupons, usableCoupons } = info;
      const withFirst = { ...info, coupons: usableCoupons.slice(0, 1) };
      if (first === undefined) {
        first = usableCoupons[0] ?? null;
        return withFirst;
      }
      if (first === null) return coupons.length ? withFirst : info;
      isOver = coupons.length !== 1 || coupons[0]?.id !== first.id;
      return info;
    },
  };
};

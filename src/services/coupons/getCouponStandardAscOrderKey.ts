import { UniversalCoupon } from '@/domain/coupon/UniversalCoupon';
import { CouponType } from '@/domain/enums/orders';

const LARGEST = 1_000_000;

/** A string to sort by: free shipping first, then the largest amounts, the largest percentages and expired coupons. */
export const getCouponStandardAscOrderKey = (coupon: UniversalCoupon) => {
  const createdAt = String(coupon.createdAt.getTime());
  if (UniversalCoupon.isExpired(coupon)) return `aaa${createdAt}`;
  switch (coupon.type) {
    case CouponType.FreeShipping:
      return createdAt;
    case CouponType.DiscountAmount:
      return `a${LARGEST - coupon.discountAmount}`;
    case CouponType.DiscountPercent:
      return `aa${LARGEST - coupon.discountPercent}`;
  }
};

import { UniversalCoupon } from '@/domain/coupon/UniversalCoupon';
import { CouponType } from '@/domain/enums/orders';

const LARGEST = 1_000_000;

/** Texts, compared letter by letter: free shipping, the largest amounts, the largest percentages, the expired. */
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

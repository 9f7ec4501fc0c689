import { format } from 'date-fns/format';
import { CouponScope } from '@/api/enums/coupons';
import { assertNever } from '@/domain/basics/assertNever';
import { CouponType } from '@/domain/enums/orders';
import type { UniversalCoupon } from './UniversalCoupon';

export const DATE_FORMATTER = 'MM/dd/yy hh:mm aaa';

const dollars = (amount: number) => `$${amount.toFixed(2)}`;

/** What the coupon is worth. */
export const couponOfferContent = (coupon: UniversalCoupon) => {
  switch (coupon.type) {
    case CouponType.DiscountAmount:
      return dollars(coupon.discountAmount);
    case CouponType.DiscountPercent: {
      const scope = coupon.applicableOrderType === CouponScope.ChildOrder ? ' (S)' : '';
      return `${Math.round(coupon.discountPercent)}% OFF${scope}`;
    }
    case CouponType.FreeShipping:
      return 'free shipping';
    default:
      return assertNever(coupon);
  }
};

/** The coupon's terms, one per line. */
export const couponSummary = (coupon: UniversalCoupon) => {
  const lines = [`This promo will expire on ${format(coupon.expiredAt, DATE_FORMATTER)}`];
  if (coupon.type === CouponType.DiscountAmount && typeof coupon.minimalPurchase === 'number')
    lines.push(`Minimum purchase: ${dollars(coupon.minimalPurchase)}`);
  if (coupon.quantity !== null) lines.push(`Promos available: ${coupon.redeemedQuantity}/${coupon.quantity}`);
  return lines;
};

import type { UniversalCoupon } from './UniversalCoupon';

const Status = {
  /** The buyer may not add it. */
  Nonredeemable: 'Nonredeemable',
  Redeemable: 'Redeemable',
  /** The buyer holds it already. */
  Redeemed: 'Redeemed',
} as const;

interface OfferedCoupon {
  couponId: string;
  coupon: UniversalCoupon;
}

/** A coupon that a seller offers, as it stands for the buyer. */
export type UniversalRedeemableCoupon = OfferedCoupon &
  (
    | { status: typeof Status.Nonredeemable; reason: string }
    | { status: typeof Status.Redeemable }
    | { status: typeof Status.Redeemed; redeemedCouponId: string; usedAt?: Date }
  );

export const UniversalRedeemableCoupon = { Status };

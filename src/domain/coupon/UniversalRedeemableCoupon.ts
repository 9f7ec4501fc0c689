import type { UniversalCoupon } from './UniversalCoupon';

const Status = {
  /** The buyer isn't allowed to claim it. */
  Nonredeemable: 'Nonredeemable',
  Redeemable: 'Redeemable',
  /** The buyer has already claimed it. */
  Redeemed: 'Redeemed',
} as const;

interface OfferedCoupon {
  couponId: string;
  coupon: UniversalCoupon;
}

/** A coupon that a seller offers, and whether the buyer can claim it. */
export type UniversalRedeemableCoupon = OfferedCoupon &
  (
    | { status: typeof Status.Nonredeemable; reason: string }
    | { status: typeof Status.Redeemable }
    | { status: typeof Status.Redeemed; redeemedCouponId: string; usedAt?: Date }
  );

export const UniversalRedeemableCoupon = { Status };

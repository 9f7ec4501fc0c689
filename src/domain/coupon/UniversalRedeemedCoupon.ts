import type { Timestamp } from '@/domain/basics/Timestamp';
import { type StoredCoupon, UniversalCoupon } from './UniversalCoupon';

/** A coupon that the buyer has claimed. */
export interface UniversalRedeemedCoupon {
  /** Orders refer to the coupon by this id, not by `couponId`. */
  id: string;
  couponId: string;
  coupon: UniversalCoupon;
  /** Absent until an order has used it. */
  usedAt?: Date;
}

/** A document of `redeemedCoupons`. */
export interface StoredRedeemedCoupon {
  id: string;
  couponId: string;
  coupon: StoredCoupon;
  buyerId: string;
  used: boolean;
  usedAt?: Timestamp;
}

export const UniversalRedeemedCoupon = {
  fromClientModel: <Document extends Omit<StoredRedeemedCoupon, 'buyerId' | 'used'>>({
    coupon,
    usedAt,
    ...document
  }: Document) => ({
    ...document,
    coupon: UniversalCoupon.fromClientModel(coupon),
    usedAt: usedAt?.toDate(),
  }),
};

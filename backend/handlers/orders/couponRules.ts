import type { Documents } from '@backend/market';
import type { CouponItem } from '@/api/models/money';
import { OrderStatus } from '@/domain/enums/orders';
import type { Timestamp } from '@/wire/values';

/** A document of `coupons`. */
export interface CouponDocument extends CouponItem {
  startedAt: Timestamp;
  expiredAt: Timestamp;
  createdAt: Timestamp;
}
/** A document of `redeemedCoupons`: a coupon that one buyer holds, used or not. */
export interface HeldCouponDocument {
  buyerId: string;
  couponId: string;
  used: boolean;
  usedAt?: Timestamp;
}

export const isOpen = ({ enabled, startedAt, expiredAt }: CouponDocument) =>
  enabled === true && startedAt.toMillis() <= Date.now() && expiredAt.toMillis() >= Date.now();

export const isForStore = ({ storeIds = [] }: CouponItem, sellerId: string | null | undefined) =>
  !storeIds.length || (typeof sellerId === 'string' && storeIds.includes(sellerId));

export const listHeldCoupons = (documents: Documents, buyerId: string) =>
  documents.list('redeemedCoupons', { where: [['buyerId', '==', buyerId]] }).flatMap(({ id, data }) => {
    const held = data as unknown as HeldCouponDocument;
    const coupon = documents.get(`coupons/${held.couponId}`) as CouponDocument | undefined;
    return coupon ? [{ ...held, id, coupon }] : [];
  });
export type HeldCoupon = ReturnType<typeof listHeldCoupons>[number];

/** Returns why this buyer can't use the coupon, as a message for the buyer, or undefined. */
export const findObstacle = (
  documents: Documents,
  coupon: CouponItem,
  buyerId: string,
  sellerId: string | null | undefined,
) => {
  const orders = documents
    .list('orders', { where: [['buyerId', '==', buyerId]] })
    .filter(({ data }) => data.status !== OrderStatus.Canceled);
  const isKnownHere = orders.some(({ data }) => data.sellerId === sellerId);
  const follows = () => documents.list(`profiles/${buyerId}/followings`).some(({ id }) => id === sellerId);
  if (coupon.onlyNewUser && orders.length) return 'This promo code is for your very first order.';
  if (coupon.onlyPurchasedUser && !orders.length)
    return 'This promo code is for buyers who have ordered before.';
  if (coupon.onlyNewUserPerStore && isKnownHere)
    return 'This promo code is for your first order from this store.';
  if (coupon.onlyFollower && !follows()) return 'This promo code is for followers of this store.';
  return undefined;
};

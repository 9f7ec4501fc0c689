import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import {
  CouponType,
  PreviewOrderAvailableCouponsDtoSelectStatusEnum as SelectStatus,
} from '@/api/enums/coupons';
import type { CouponItem } from '@/api/models/money';
import type { PreviewedCoupon } from '@/api/models/orders';
import { Timestamp } from '@/wire/values';
import { findObstacle, isForStore, isOpen, listHeldCoupons } from './couponRules';
import type { Offer, OrderedItem } from './ordersOffer';

interface Prices {
  subtotal: number;
  shippingFee: number;
}
interface Discounts {
  product: number;
  shipping: number;
}
const NO_DISCOUNT: Discounts = { product: 0, shipping: 0 };

const discountsOf = (coupon: CouponItem, { subtotal, shippingFee }: Prices): Discounts => {
  if (subtotal < (coupon.minimalPurchase ?? 0)) return NO_DISCOUNT;
  switch (coupon.type) {
    case CouponType.DiscountAmount:
      return { product: Math.min(subtotal, coupon.discountAmount ?? 0), shipping: 0 };
    case CouponType.DiscountPercent: {
      const discount = Math.round(subtotal * (coupon.discountPercent ?? 0)) / 100;
      return { product: Math.min(discount, coupon.maximumDiscount || subtotal), shipping: 0 };
    }
    case CouponType.FreeShipping:
      return { product: 0, shipping: shippingFee };
  }
};

/**
 * The buyer's unused coupons, the one that saves most first. Coupons that save nothing on this order can't be chosen.
 */
const priceCoupons = (documents: Documents, buyerId: string, offer: Offer, prices: Prices) =>
  listHeldCoupons(documents, buyerId)
    .filter(({ used }) => !used)
    .map(({ id, couponId, coupon }) => {
      const { liveStreamIds = [] } = coupon;
      const isValid =
        isOpen(coupon) &&
        isForStore(coupon, offer.sellerId) &&
        (!liveStreamIds.length || liveStreamIds.includes(offer.liveStreamId ?? '')) &&
        !findObstacle(documents, coupon, buyerId, offer.sellerId);
      const discounts = isValid ? discountsOf(coupon, prices) : NO_DISCOUNT;
      return { id, couponId, coupon, discounts, saving: discounts.product + discounts.shipping };
    })
    .sort((one, other) => other.saving - one.saving);

/** An order takes one coupon: the last of those that the buyer has chosen. */
export const applyCoupons = (
  documents: Documents,
  buyerId: string | undefined,
  offer: Offer,
  { redeemedCouponIds = [] }: OrderedItem,
  prices: Prices,
) => {
  const held = buyerId ? priceCoupons(documents, buyerId, offer, prices) : [];
  const chosen = redeemedCouponIds
    .map((id) => held.find((coupon) => coupon.id === id && coupon.saving > 0))
    .findLast((coupon) => coupon !== undefined);
  const availableCoupons = held.map(({ id, couponId, coupon, saving }): PreviewedCoupon => {
    const unchosen = saving > 0 ? SelectStatus.Selectable : SelectStatus.Unselectable;
    return {
      redeemedCouponId: id,
      couponId,
      coupon,
      selectStatus: id === chosen?.id ? SelectStatus.Selected : unchosen,
    };
  });
  return { availableCoupons, couponId: chosen?.id, discounts: chosen?.discounts ?? NO_DISCOUNT };
};

/** Refuses an order whose coupon has become invalid: the buyer has agreed to the price with the discount. */
export const checkCoupon = ({ redeemedCouponIds = [] }: OrderedItem, couponId: string | undefined) => {
  if (redeemedCouponIds.length && !couponId)
    refuse('FAILED_PRECONDITION', 'Your promo code can not be used for this order any more.');
};

export const markCouponUsed = (documents: Documents, couponId: string | undefined, orderId: string) => {
  if (couponId)
    documents.update(`redeemedCoupons/${couponId}`, { used: true, usedAt: Timestamp.now(), orderId });
};

/** Makes the coupon of a cancelled order usable again. */
export const giveCouponBack = (documents: Documents, orderId: string) => {
  for (const { id, data } of documents.list('redeemedCoupons', { where: [['orderId', '==', orderId]] })) {
    const { usedAt: _, orderId: __, ...held } = data;
    documents.set(`redeemedCoupons/${id}`, { ...held, used: false });
  }
};

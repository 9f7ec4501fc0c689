import type { Documents } from '@backend/market';
import { badRequest, refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import { RedeemStatus } from '@/api/enums/coupons';
import type { HeldCoupon as HeldCouponAnswer } from '@/api/models/money';
import { isId } from '@/wire/paths';
import { Timestamp } from '@/wire/values';
import {
  type CouponDocument,
  findObstacle,
  type HeldCoupon,
  isForStore,
  isOpen,
  listHeldCoupons,
} from './couponRules';

const toResponse = ({ id, couponId, coupon, usedAt }: HeldCoupon): HeldCouponAnswer => ({
  redeemedCouponId: id,
  couponId,
  redeemedQuantity: coupon.redeemedQuantity,
  usedAt,
  coupon,
});

const listCoupons = (documents: Documents) =>
  documents
    .list('coupons')
    .map(({ id, data }) => ({ couponId: id, coupon: data as unknown as CouponDocument }));

/** A coupon that has run out still counts as redeemable: the app itself shows that none is left. */
const offerTo = (
  documents: Documents,
  { uid }: { uid: string },
  sellerId: string | null | undefined,
  offered: { couponId: string; coupon: CouponDocument },
) => {
  const held = listHeldCoupons(documents, uid).find(({ couponId }) => couponId === offered.couponId);
  if (held)
    return {
      ...offered,
      redeemStatus: RedeemStatus.Redeemed,
      redeemedCouponId: held.id,
      redeemedCoupon: { usedAt: held.usedAt },
    };
  const reason = findObstacle(documents, offered.coupon, uid, sellerId);
  return { ...offered, redeemStatus: reason ? RedeemStatus.Nonredeemable : RedeemStatus.Redeemable, reason };
};

export const couponHandlers: Handlers = {
  couponApiControllerGetMyCoupons: ({ params: { userId }, me, market: { documents } }) => {
    const { uid } = requireUser(me, userId);
    return { coupons: listHeldCoupons(documents, uid).map(toResponse) };
  },

  /** Lists the coupons of one store, or without `sellerId` those that are valid in all stores. */
  couponApiControllerGetAvailableCoupons: ({ params: { sellerId }, me, market: { documents } }) => {
    const buyer = requireUser(me);
    const coupons = listCoupons(documents).filter(
      ({ coupon }) =>
        isOpen(coupon) && isForStore(coupon, sellerId) && !coupon.storeIds?.length === !sellerId,
    );
    return { coupons: coupons.map((offered) => offerTo(documents, buyer, sellerId, offered)) };
  },

  couponApiControllerGetCouponDetail: ({ params: { couponId, sellerId }, me, market: { documents } }) => {
    const buyer = requireUser(me);
    const coupon = isId(couponId)
      ? (documents.get(`coupons/${couponId}`) as CouponDocument | undefined)
      : undefined;
    if (!coupon || !isOpen(coupon) || !isForStore(coupon, sellerId)) return { data: null };
    return { data: offerTo(documents, buyer, sellerId, { couponId, coupon }) };
  },

  // Must stay synchronous: otherwise two buyers could redeem the last coupon.
  couponApiControllerRedeemCoupon: ({ params, me, market: { documents } }) => {
    const { uid } = requireUser(me);
    const sellerId = params.redeemCouponRequest?.sellerId;
    const code = params.code.toUpperCase();
    const known = listCoupons(documents).find(({ coupon }) => coupon.code === code);
    if (!known?.coupon.enabled || known.coupon.startedAt.toMillis() > Date.now())
      return refuse('NOT_FOUND', 'This promo code does not exist.');
    const { couponId, coupon } = known;
    if (!isOpen(coupon)) return refuse('FAILED_PRECONDITION', 'This promo code has expired.');
    if (listHeldCoupons(documents, uid).some((held) => held.couponId === couponId))
      return refuse('ALREADY_EXISTS', 'You have already added this promo code.');
    if (!isForStore(coupon, sellerId))
      return refuse('INVALID_ARGUMENT', 'This promo code is for another store.', badRequest('sellerId'));
    const obstacle = findObstacle(documents, coupon, uid, sellerId);
    if (obstacle) return refuse('FAILED_PRECONDITION', obstacle);
    const { quantityLimit, quantity = 0, redeemedQuantity = 0 } = coupon;
    if (quantityLimit && redeemedQuantity >= quantity)
      return refuse('FAILED_PRECONDITION', 'This promo code has just run out.');

    const taken = { ...coupon, redeemedQuantity: redeemedQuantity + 1 };
    documents.update(`coupons/${couponId}`, { redeemedQuantity: taken.redeemedQuantity });
    const held = { buyerId: uid, couponId, used: false };
    const id = documents.add('redeemedCoupons', {
      ...held,
      coupon: { ...taken, quantity: quantityLimit ? quantity : null },
      createdAt: Timestamp.now(),
    });
    return toResponse({ ...held, id, coupon: taken });
  },
};

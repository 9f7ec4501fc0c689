import { showDocument } from '@backend/accessRules';
import { confirmSentItem, findOwnGift, findSentOffer } from '@backend/handlers/auctions/sendItems';
import { announceOrder } from '@backend/handlers/chat/announceOrder';
import { findReferralGiftOrder } from '@backend/handlers/links/referralGifts';
import { addToUserStats } from '@backend/handlers/profiles/addToUserStats';
import { profileCopy } from '@backend/handlers/profiles/profileCopy';
import { requireWelcome } from '@backend/handlers/profiles/storeBlocks';
import { addShowComment } from '@backend/handlers/shows/addShowComment';
import type { Account, Documents, Market } from '@backend/market';
import { requireUser } from '@backend/rest/requireUser';
import type { Handlers } from '@backend/rest/router';
import type { CreateOrderDtoV2 } from '@/api/models/orders';
import { fullDisplayName } from '@/domain/profile/fullDisplayName';
import { Timestamp } from '@/wire/values';
import { celebratePurchase } from './celebratePurchase';
import { describePurchase } from './describePurchase';
import { announceGift, findReceiver } from './gifts';
import { addUpGroup } from './orderSums';
import { checkCoupon, markCouponUsed } from './ordersCoupons';
import { checkLimit, checkQuantity, findOffer, type Offer, takeFromStock } from './ordersOffer';
import { checkPayment } from './ordersPayment';
import { checkShippingAddress, groupStatusOf, priceOrder } from './ordersPrice';
import { refundBoxShipping } from './refunds';

const FIRST_ORDER_NUMBER = 1001;

/** Prices and stores a new order, with the fields that the pages about orders read. */
const recordOrder = (documents: Documents, buyer: Account, offer: Offer, request: CreateOrderDtoV2) => {
  const { sellerId } = offer;
  const { source, giftPackage, recipientId } = request;
  const priced = priceOrder(documents, buyer.uid, offer, request);
  const { shipping, coupons } = priced;
  checkCoupon(request, coupons.couponId);
  const gifting = findReceiver(documents, buyer, recipientId);
  const createdAt = Timestamp.now();
  const earlier = documents.list('orders', {
    where: [
      ['buyerId', '==', buyer.uid],
      ['sellerId', '==', sellerId],
    ],
  });
  const profile = profileCopy(documents, buyer.uid);
  const order = {
    orderNumber: String(documents.list('orders').length + FIRST_ORDER_NUMBER),
    requestTrackingID: request.requestTrackingID,
    buyerId: buyer.uid,
    buyerName: request.buyerName || fullDisplayName(profile),
    buyer: profile,
    sellerId,
    seller: profileCopy(documents, sellerId),
    ...describePurchase(offer, request, priced),
    source,
    gifting,
    liveStreamId: offer.liveStreamId,
    giftPackage,
    isFirstPurchaseFromSeller: earlier.length === 0,
    firstPurchaseAt: earlier.length === 0 ? createdAt : undefined,
    createdAt,
  };
  const orderId = documents.add('orders', order);
  markCouponUsed(documents, coupons.couponId, orderId);
  if (shipping.masterOrderId) addUpGroup(documents, shipping.masterOrderId);
  refundBoxShipping(documents, shipping.partnerBox);
  return { ...order, orderId };
};

/** Returns the order that this request has already created: the app retries when the response was lost. */
const findRepeated = (documents: Documents, buyer: Account, { requestTrackingID }: CreateOrderDtoV2) => {
  if (!requestTrackingID) return undefined;
  const [made] = documents.list('orders', {
    where: [
      ['buyerId', '==', buyer.uid],
      ['requestTrackingID', '==', requestTrackingID],
    ],
  });
  return made && { ...showDocument(buyer, `orders/${made.id}`, made.data), orderId: made.id };
};

const announcePurchase = (market: Market, { uid }: Account, offer: Offer, { quantity }: CreateOrderDtoV2) => {
  if (!offer.liveStreamId) return;
  addShowComment(market, `liveStreams/${offer.liveStreamId}`, {
    type: 'purchase',
    userId: uid,
    content: 'purchased',
    info: { purchaseProduct: offer.listing, purchaseProductId: offer.listing.id, purchaseQuantity: quantity },
  });
};

/** In minutes. How long a buyer can add items to an order that will be picked up. */
const PICKUP_TIME_WINDOW = 30;

export const orderHandlers: Handlers = {
  commonsApiControllerGetPickupTimeWindow: () => ({ window: PICKUP_TIME_WINDOW }),

  orderApiControllerPreviewOrder: ({ params: { previewOrderDto }, me, market: { documents } }) => {
    const offer = findSentOffer(documents, me, previewOrderDto) ?? findOffer(documents, previewOrderDto);
    const { shipping, coupons, salesTaxAmount, total } = priceOrder(
      documents,
      me?.uid,
      offer,
      previewOrderDto,
    );
    const { masterOrderId, partnerBox } = shipping;
    return {
      shippingFee: shipping.fee,
      couponDiscountProductAmount: coupons.discounts.product,
      couponDiscountShippingFeeAmount: coupons.discounts.shipping,
      salesTaxAmount,
      total,
      availableCoupons: coupons.availableCoupons,
      shipmentShippingMethod: shipping.method,
      shipmentGroupStatus: groupStatusOf(shipping),
      masterOrderId,
      dropshipAmounts: partnerBox?.amounts,
      openboxCloseTime: partnerBox?.closeTime.toDate().toISOString(),
    };
  },

  // Must stay synchronous: otherwise two buyers could buy the last item.
  orderApiControllerCreateOrderV2: ({ params: { createOrderDtoV2: sentRequest }, me, market, chat }) => {
    const { documents } = market;
    const buyer = requireUser(me);
    const repeated = findRepeated(documents, buyer, sentRequest);
    if (repeated) return repeated as ReturnType<typeof recordOrder>;
    const referralGift = findReferralGiftOrder(market, buyer, sentRequest);
    const request = referralGift?.request ?? sentRequest;
    const offer =
      referralGift?.offer ??
      findSentOffer(documents, me, request) ??
      findOwnGift(documents, buyer, request) ??
      findOffer(documents, request);
    requireWelcome(documents, offer.sellerId, buyer);
    checkQuantity(documents, offer, request);
    if (!offer.isOwnGift && !referralGift) {
      checkLimit(documents, buyer.uid, offer, request);
      checkPayment(documents, buyer, request);
    }
    if (request.shippingMethod !== 'pickup' && !request.recipientId)
      checkShippingAddress(request.shippingAddress);
    const order = recordOrder(documents, buyer, offer, request);
    const { sellerId, liveStreamId } = offer;
    takeFromStock(documents, { ...request, sellerId });
    confirmSentItem(market, request);
    referralGift?.markReceived();
    if (!offer.isOwnGift) addToUserStats(documents, sellerId, 'productsSold', request.quantity);
    if (order.gifting) announceGift(market, order.orderId, order);
    else if (request.source?.type === 'LIVE_STREAM') announcePurchase(market, buyer, offer, request);
    if (liveStreamId) celebratePurchase(documents, liveStreamId, order);
    announceOrder(documents, chat, order);
    return order;
  },
};

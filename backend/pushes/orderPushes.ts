import type { StoredOrder } from '@backend/handlers/orders/storedOrders';
import { MessagePurpose } from '@/domain/enums/videoMessages';
import { nameOf, type PushMarket, sendPush } from './sendPush';

type PushedOrder = Pick<StoredOrder, 'id' | 'buyerId' | 'sellerId' | 'gifting'>;

/** Returns the user who receives the order and may review it: the buyer, or the receiver of a gift. */
const receiverOf = ({ gifting, buyerId = '' }: PushedOrder) => gifting?.recipientId ?? buyerId;

const storeOf = ({ documents }: PushMarket, { sellerId = '' }: PushedOrder) => nameOf(documents, sellerId);

export const pushOrderStatus = (market: PushMarket, order: PushedOrder, body: string) =>
  sendPush(market, receiverOf(order), {
    title: `Your order from ${storeOf(market, order)}`,
    body,
    data: { type: 'orderStatusChange', orderId: order.id },
  });

export const pushReviewReminder = (market: PushMarket, order: PushedOrder) =>
  sendPush(market, receiverOf(order), {
    title: 'Leave a review',
    body: `How was your order from ${storeOf(market, order)}? Tell others in a short video.`,
    data: { type: 'orderReviewRemind', orderId: order.id },
  });

interface SentVideo {
  messageId: string;
  purpose: MessagePurpose;
  userIdFrom: string;
  userIdTo: string;
}

export const pushOrderVideo = (
  market: PushMarket,
  { messageId, purpose, userIdFrom, userIdTo }: SentVideo,
) => {
  const isReview = purpose === MessagePurpose.review;
  sendPush(market, userIdTo, {
    title: nameOf(market.documents, userIdFrom),
    body: isReview ? 'Has reviewed an order from your store' : 'Has sent you a thank-you video',
    data: { type: isReview ? 'orderVideoReview' : 'orderVideoReviewReply', messageId },
  });
};

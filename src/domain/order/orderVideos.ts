import { OrderStatus } from '@/domain/enums/orders';
import type { Order, OrderMode } from './Order';

/** A gift is reviewed by its receiver. */
export const reviewerOf = ({ gifting, buyerId }: Order) => gifting?.recipientId ?? buyerId;

export const mayReview = (uid: string | undefined, order: Order) =>
  uid !== undefined && uid === reviewerOf(order) && order.status === OrderStatus.Completed;

interface Viewer {
  mode: OrderMode;
  uid: string | undefined;
}

/** The review button at the end of an item's row, if any. */
export const reviewControlOf = ({ mode, uid }: Viewer, order: Order, hasReview: boolean) => {
  if (mode === 'seller') return hasReview ? 'play' : undefined;
  if (order.gifting && order.buyerId === uid) return undefined;
  if (hasReview) return 'sent';
  return order.status === OrderStatus.Completed ? 'review' : undefined;
};

/**
 * Whether an order's page has a row for the seller's thank-you video. It has none if sellers bought from themselves.
 * In the buyer's view, gifts have none either: their giver finds the video on the seller's card.
 */
export const showsThankYouRow = (mode: OrderMode, order: Order, hasVideo: boolean) => {
  if (order.status === OrderStatus.Canceled || order.buyerId === order.sellerId) return false;
  return mode === 'seller' || (hasVideo && !order.gifting);
};

import { OrderStatus } from '@/domain/enums/orders';
import type { Order, OrderMode } from './Order';

/** A gift is reviewed by whoever got it. */
export const reviewerOf = ({ gifting, buyerId }: Order) => gifting?.recipientId ?? buyerId;

export const mayReview = (uid: string | undefined, order: Order) =>
  uid !== undefined && uid === reviewerOf(order) && order.status === OrderStatus.Completed;

interface Viewer {
  mode: OrderMode;
  uid: string | undefined;
}

/** What stands at the end of an item's row. */
export const reviewControlOf = ({ mode, uid }: Viewer, order: Order, hasReview: boolean) => {
  if (mode === 'seller') return hasReview ? 'play' : undefined;
  if (order.gifting && order.buyerId === uid) return undefined;
  if (hasReview) return 'sent';
  return order.status === OrderStatus.Completed ? 'review' : undefined;
};

/** The row of the seller's thanks. The giver of a gift finds them on the seller's card; nobody thanks themselves. */
export const showsThankYouRow = (mode: OrderMode, order: Order, hasVideo: boolean) => {
  if (order.status === OrderStatus.Canceled || order.buyerId === order.sellerId) return false;
  return mode === 'seller' || (hasVideo && !order.gifting);
};

import type { ListingRefundStatus } from '@/api/enums/orderStatuses';
import type { Listing } from '@/domain/listing/Listing';
import type { Order } from './Order';
import type { OrderDetailWithRefundItem } from './OrdersDetailWithRefundResponse';
import { getSingleOrderRefundQuantity, type RefundState } from './orderRefunds';

export type OrderListingStatus = RefundState;

/** One row in an order's list of items: units of a product with the same refund status. */
export interface OrderListing {
  listing: Listing;
  variantId?: string;
  quantity: number;
  status: OrderListingStatus;
  /** The price that the host set for a sent item. */
  sendItemPrice?: number;
  belongsOrder: { id: string; orderNumber?: string; isGiftingOrder: boolean; createdAt?: Date };
}

const rowOf = (order: Order, quantity: number, status: OrderListingStatus): OrderListing => ({
  listing: { id: order.listingId ?? '', ...order.listingSnapshot },
  variantId: order.variantId ?? undefined,
  quantity,
  status,
  sendItemPrice: order.sendItem?.price,
  belongsOrder: {
    id: order.id,
    orderNumber: order.orderNumber,
    isGiftingOrder: Boolean(order.gifting),
    createdAt: order.createdAt?.toDate(),
  },
});

/** Returns up to three rows: the order's remaining, refunded and cancelled units. */
export const getOrderListings = (order: Order) => {
  const { quantity = 0 } = order;
  const { refundedQuantity, cancelledQuantity } = getSingleOrderRefundQuantity(order.refunds);
  return [
    rowOf(order, quantity - refundedQuantity - cancelledQuantity, 'normal'),
    rowOf(order, refundedQuantity, refundedQuantity < quantity ? 'partiallyRefunded' : 'refunded'),
    rowOf(order, cancelledQuantity, 'cancelled'),
  ].filter((row) => row.quantity > 0);
};

const statuses: Record<ListingRefundStatus, OrderListingStatus> = {
  Refunded: 'refunded',
  PartiallyRefunded: 'partiallyRefunded',
  Canceled: 'cancelled',
};

export const getOrderListingsByOrderDetails = ({
  order,
  quantity,
  refundStatus: [first],
}: OrderDetailWithRefundItem) => rowOf(order, quantity, (first && statuses[first]) ?? 'normal');

import type { ListingRefundStatus } from '@/api/enums/orderStatuses';
import type { OrderDetail } from '@/api/models/orders';
import type { Order } from './Order';

export interface OrderDetailWithRefundItem {
  order: Order;
  /** How many units of the order to show. */
  quantity: number;
  refundStatus: ListingRefundStatus[];
}

/** All orders of one parcel, and their total amounts. */
export interface OrdersDetailWithRefundResponse extends Omit<OrderDetail, 'enrichOrders'> {
  enrichOrders: OrderDetailWithRefundItem[];
}

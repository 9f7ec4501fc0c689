import type { ListingRefundStatus } from '@/api/enums/orderStatuses';
import type { OrderDetail } from '@/api/models/orders';
import type { Order } from './Order';

export interface OrderDetailWithRefundItem {
  order: Order;
  /** The units to show for it. */
  quantity: number;
  refundStatus: ListingRefundStatus[];
}

/** All orders of one parcel, and their sums. */
export interface OrdersDetailWithRefundResponse extends Omit<OrderDetail, 'enrichOrders'> {
  enrichOrders: OrderDetailWithRefundItem[];
}

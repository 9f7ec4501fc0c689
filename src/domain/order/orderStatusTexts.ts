import type { ListingRefundStatus } from '@/api/enums/orderStatuses';
import { plural } from '@/domain/basics/plural';
import { type OrderGroupStatus, OrderPickupStatus, type OrderStatus } from '@/domain/enums/orders';
import type { Order } from './Order';
import { getSingleOrderRefundStatus } from './orderRefunds';

const mainTexts: Record<OrderGroupStatus | OrderStatus, string> = {
  created: 'Created',
  open: 'Created',
  processing: 'Created',
  fulfilling: 'Created',
  completed: 'Completed',
  canceled: 'Cancelled',
};

/** The group's status alone decides, if there is one. A status that this version does not know has no text. */
export const mainOrderStatusTextSynthesized2 = (
  groupStatus: OrderGroupStatus | null | undefined,
  status: OrderStatus | undefined,
) => {
  const deciding = groupStatus ?? status;
  return (deciding && mainTexts[deciding]) ?? '';
};

export const mainOrderStatusTextSynthesized = ({
  orderGroupStatus,
  status,
}: Pick<Order, 'orderGroupStatus' | 'status'>) => mainOrderStatusTextSynthesized2(orderGroupStatus, status);

export const orderPickupStatusTextSynthesized = ({ pickupStatus }: Pick<Order, 'pickupStatus'>) => {
  const { New, Open, Packed } = OrderPickupStatus;
  if (!pickupStatus || pickupStatus === New || pickupStatus === Open) return 'ORDER RECEIVED';
  return pickupStatus === Packed ? 'READY FOR PICKUP' : pickupStatus.toUpperCase();
};

/** The order's main status, unless something in the parcel was refunded or cancelled. */
export const orderStatusTextSynthesized = (order: Order, slaveOrders: Order[] = []) => {
  const states = [order, ...slaveOrders].map(getSingleOrderRefundStatus);
  if (states.every((state) => state === 'cancelled')) return 'Cancelled';
  if (states.every((state) => state === 'refunded')) return 'Refunded';
  return states.some((state) => state !== 'normal')
    ? 'Partially Refunded'
    : mainOrderStatusTextSynthesized(order);
};

const refundTexts: Record<ListingRefundStatus, string> = {
  Canceled: 'Cancelled',
  Refunded: 'Refunded',
  PartiallyRefunded: 'Partially Refunded',
};

export const slaveOrderStatusTextSynthesized = (status: ListingRefundStatus) => refundTexts[status] ?? '';

export const richSlaveOrderStatusTextSynthesized = ({
  orderGroupCancelStatus,
  orderGroupRefundStatus,
}: Pick<Order, 'orderGroupCancelStatus' | 'orderGroupRefundStatus'>) => {
  if (orderGroupCancelStatus === 'PARTIAL_CANCELED') return 'Partially Cancelled';
  if (orderGroupCancelStatus === 'FULLY_CANCELED') return 'Cancelled';
  if (orderGroupRefundStatus === 'PARTIALLY_REFUNDED') return 'Partially Refunded';
  return orderGroupRefundStatus === 'FULLY_REFUNDED' ? 'Refunded' : '';
};

/** "1 item", "3 items". */
export const itemCountText = (count: number | null | undefined) =>
  `${count ?? 0} ${plural(count ?? 0, { one: 'item', other: 'items' })}`;

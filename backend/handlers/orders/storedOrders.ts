import { mayReadDocument, showDocument } from '@backend/accessRules';
import type { Account, Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import { requireUser } from '@backend/rest/requireUser';
import { GiftingStatus } from '@/api/enums/orderStatuses';
import type { RefundItem } from '@/api/models/orders';
import type { OrderItem } from '@/api/models/records';
import { OrderGroupStatus, OrderStatus } from '@/domain/enums/orders';
import type { Order } from '@/domain/order/Order';
import { isId } from '@/wire/paths';
import type { Fields, Timestamp } from '@/wire/values';

/** A document of `orders`, with what the buyer was charged for it. */
export interface StoredOrder extends Order {
  /** The `key` alone is enough to fetch the label and the packing slip, so others must not see it. */
  shipment?: { labelUrl?: string; trackingNumber?: string; key?: string };
  total?: number;
  shippingFee?: number;
  couponDiscountProductAmount?: number;
  couponDiscountShippingFeeAmount?: number;
  orderChargeDistribution?: { listingDiscountedSubTotal: number; salesTaxAmount: number };
}
/** A document of `orders/{id}/refunds`, which apps can't read directly. */
export type StoredRefund = Omit<RefundItem, 'createdAt'> & { createdAt: Timestamp };

export const listOrders = (documents: Documents, query: Parameters<Documents['list']>[1]) =>
  documents.list('orders', query).map(({ id, data }): StoredOrder => ({ ...data, id }));

export const getOrder = (documents: Documents, id: string): StoredOrder | undefined => {
  const order = isId(id) ? documents.get(`orders/${id}`) : undefined;
  return order && { ...order, id };
};

/** All orders in this order's parcel, the master first. */
export const listGroup = (documents: Documents, order: StoredOrder): StoredOrder[] => {
  const master = getOrder(documents, order.masterOrderId ?? order.id) ?? order;
  const where: [string, '==', string][] = [['masterOrderId', '==', master.id]];
  return [master, ...listOrders(documents, { where, order: [['createdAt', 'asc']] })];
};

export const updateGroup = (documents: Documents, order: StoredOrder, fields: Fields) => {
  for (const { id } of listGroup(documents, order)) documents.update(`orders/${id}`, fields);
};

/** Marks all orders of a parcel as completed: the buyer has received it. */
export const completeGroup = (documents: Documents, order: StoredOrder) =>
  updateGroup(documents, order, {
    status: OrderStatus.Completed,
    orderGroupStatus: OrderGroupStatus.Completed,
  });

export const listRefunds = (documents: Documents, orderId: string) =>
  documents.list(`orders/${orderId}/refunds`).map(({ id, data }) => ({ ...data, id }) as StoredRefund);

/** An unanswered gift must not be shipped yet: if its receiver declines it, the giver gets a refund. */
export const isUnansweredGift = ({ gifting }: StoredOrder) => gifting?.status === GiftingStatus.Pending;
export const UNANSWERED_GIFT = 'The receiver has not accepted this gift yet.';

/** Returns an order to its buyer, its seller or the receiver of a gift. For all others it doesn't exist. */
export const findReadableOrder = (documents: Documents, me: Account | null, id: string) => {
  const user = requireUser(me);
  const order = getOrder(documents, id);
  return order && mayReadDocument(user, `orders/${id}`, { ...order }, documents)
    ? order
    : refuse('NOT_FOUND', 'This order does not exist.');
};

export const findSoldOrder = (documents: Documents, me: Account | null, id: string) => {
  const order = findReadableOrder(documents, me, id);
  return order.sellerId === me?.uid ? order : refuse('PERMISSION_DENIED', 'Only the seller can do this.');
};

/** Whether the reader got this order as a gift. They paid nothing, so they are shown amounts of 0. */
export const isReceivedGift = (me: Account | null, { gifting, sellerId }: StoredOrder) =>
  gifting !== undefined && gifting.recipientId === me?.uid && sellerId !== me.uid;

const nothingPaid = {
  total: 0,
  totalPriceIncludeSlaveOrders: 0,
  totalRefundIncludeSlaveOrders: 0,
  sendItem: { price: 0 },
};

/** Returns the order without the fields that this reader may not see. */
export const showOrder = (me: Account | null, order: StoredOrder) =>
  ({
    ...showDocument(me, `orders/${order.id}`, { ...order }),
    ...(isReceivedGift(me, order) && nothingPaid),
  }) as OrderItem;

/** Adds the refunds, without their reasons and what they cost the seller. */
export const showOrderWithRefunds = (documents: Documents, me: Account | null, order: StoredOrder) => ({
  ...showOrder(me, order),
  refunds: listRefunds(documents, order.id).map(({ types, detail }) => ({ types, detail })),
});

import { RefundType } from '@/domain/enums/orders';
import type { Order, OrderRefund } from './Order';

export type RefundState = 'normal' | 'refunded' | 'partiallyRefunded' | 'cancelled';

/** The type "cancelListing" without "cancel" means a refund, not a cancellation. */
export const isCancellation = ({ types }: OrderRefund) => types.includes(RefundType.CANCEL);

const unitsOf = (refunds: OrderRefund[]) =>
  refunds.reduce((units, { detail }) => units + (detail?.listingQuantity ?? 0), 0);

export const getSingleOrderRefundQuantity = (refunds?: OrderRefund[] | null) => ({
  refundedQuantity: unitsOf(refunds?.filter((refund) => !isCancellation(refund)) ?? []),
  cancelledQuantity: unitsOf(refunds?.filter(isCancellation) ?? []),
});

/** If some units were refunded and others cancelled, only the refund counts. */
export const getSingleOrderRefundStatus = ({
  refunds,
  quantity = 0,
}: Pick<Order, 'refunds' | 'quantity'>): RefundState => {
  const { refundedQuantity, cancelledQuantity } = getSingleOrderRefundQuantity(refunds);
  if (refundedQuantity > 0) return refundedQuantity < quantity ? 'partiallyRefunded' : 'refunded';
  return cancelledQuantity > 0 ? 'cancelled' : 'normal';
};

import type { Handlers } from '@backend/rest/router';
import { ListingRefundStatus, RefundOrCancel } from '@/api/enums/orderStatuses';
import type { TrackingRecord } from '@/api/models/orders';
import { maySeeDestination } from '@/domain/order/orderParties';
import { getSingleOrderRefundStatus, isCancellation, type RefundState } from '@/domain/order/orderRefunds';
import { summarizePrices } from './orderSums';
import {
  findReadableOrder,
  findSoldOrder,
  isReceivedGift,
  listGroup,
  listRefunds,
  showOrderWithRefunds,
} from './storedOrders';

const refundStatuses: Record<RefundState, ListingRefundStatus[]> = {
  normal: [],
  refunded: [ListingRefundStatus.Refunded],
  partiallyRefunded: [ListingRefundStatus.PartiallyRefunded],
  cancelled: [ListingRefundStatus.Canceled],
};

/** The status that all orders have in common; if they differ, the parcel is partially refunded. */
const groupRefundStatus = (statuses: (ListingRefundStatus | undefined)[]) =>
  new Set(statuses).size > 1 ? ListingRefundStatus.PartiallyRefunded : statuses[0];

/** What the pages of one order read besides its document. */
export const orderDetailHandlers: Handlers = {
  orderApiControllerOrdersDetailWithRefund: ({ params, me, market: { documents } }) => {
    const requestedOrder = findReadableOrder(documents, me, params.orderId);
    const orders = params.includeOrdersInSameOrderGroup
      ? listGroup(documents, requestedOrder)
      : [requestedOrder];
    const enrichOrders = orders.map((stored) => {
      const { quantity = 1 } = stored;
      const order = showOrderWithRefunds(documents, me, stored);
      const state = getSingleOrderRefundStatus({ quantity, refunds: order.refunds });
      return { order, quantity, refundStatus: refundStatuses[state] };
    });
    const { revenue, ...prices } = summarizePrices(
      documents,
      isReceivedGift(me, requestedOrder) ? [] : orders,
    );
    return {
      enrichOrders,
      orderGroupRefundStatus: groupRefundStatus(enrichOrders.map(({ refundStatus }) => refundStatus[0])),
      summaryPrice: {
        ...prices,
        ...(requestedOrder.sellerId === me?.uid && { revenue }),
        isLegacyOrder: false,
      },
    };
  },

  orderApiControllerOrderRefundsDetail: ({
    params: { orderIds, type, sortOrder },
    me,
    market: { documents },
  }) => {
    const direction = sortOrder === 'asc' ? 1 : -1;
    const data = [...new Set(orderIds)]
      .flatMap((id) => listRefunds(documents, findSoldOrder(documents, me, id).id))
      .filter((refund) => !type || isCancellation(refund) === (type === RefundOrCancel.Cancel))
      .sort((one, other) => direction * (one.createdAt.toMillis() - other.createdAt.toMillis()))
      .map((refund) => ({ refund, currentQuantity: refund.detail.listingQuantity }));
    return { data };
  },

  /**
   * The orders of one parcel share its tracking records. The giver of a gift gets none, as the records reveal the
   * destination.
   */
  orderApiControllerGetTrackingRecordsBackwardCompatible: ({ params, me, market: { documents } }) => {
    const order = findReadableOrder(documents, me, params.orderId);
    if (!maySeeDestination(me?.uid, order)) return { records: [] };
    const { id, masterOrderId } = order;
    const records = documents.list(`orders/${masterOrderId ?? id}/trackingRecords`);
    return { records: records.map(({ data }): TrackingRecord => data) };
  },
};

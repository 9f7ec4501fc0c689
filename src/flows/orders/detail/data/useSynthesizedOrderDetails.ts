import { useMemo } from 'react';
import { orderDetail$ } from '@/appComponents/orders/useOrderDetail';
import type { OrderMode } from '@/domain/order/Order';
import { getOrderSummary } from '@/domain/order/OrderSummary';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { type OrderObstacle, useLiveOrder } from './useLiveOrder';
import { useObservableResult } from './useObservableResult';
import { useOrderRefundsDetail } from './useOrderRefundsDetail';

interface OrderDetailsOptions {
  uid: string;
  orderId: string;
  mode?: OrderMode;
}

/** A live order. Each change refetches the parcel's other orders and the amounts, for the seller also the refunds. */
export const useSynthesizedOrderDetails = ({ uid, orderId, mode: requestedMode }: OrderDetailsOptions) => {
  const { orderService } = useServiceFactory();
  const { order, obstacle: withoutOrder, attempt, retry } = useLiveOrder(orderId);
  // A URL can ask for the seller's view of an order that isn't the user's.
  const mode: OrderMode = requestedMode !== 'buyer' && order && order.sellerId === uid ? 'seller' : 'buyer';
  const foundId = order?.id;
  const { value: orderDetail, failure } = useObservableResult(
    () => (foundId ? orderDetail$(orderService, foundId) : undefined),
    [foundId, attempt],
    order,
  );
  const orderIds = useMemo(
    () => orderDetail?.enrichOrders.map((entry) => entry.order.id) ?? [],
    [orderDetail],
  );
  const refunds = useOrderRefundsDetail(orderIds, 'refund', mode);
  const cancels = useOrderRefundsDetail(orderIds, 'cancel', mode);
  const orderSummary = useMemo(() => {
    if (!orderDetail?.summaryPrice) return undefined;
    const summary = getOrderSummary(orderDetail);
    return mode === 'seller' ? summary : { ...summary, netSalesSummary: undefined };
  }, [orderDetail, mode]);

  const hasFailed = Boolean(failure) || (orderDetail !== undefined && !orderDetail.summaryPrice);
  const obstacle: OrderObstacle | undefined = withoutOrder ?? (hasFailed ? 'failed' : undefined);
  return { order, orderDetail, orderIds, refunds, cancels, orderSummary, mode, obstacle, retry };
};

export type SynthesizedOrderDetails = ReturnType<typeof useSynthesizedOrderDetails>;

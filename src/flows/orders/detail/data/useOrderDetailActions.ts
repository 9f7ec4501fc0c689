import type { OrderRefundRecord } from '@/api/models/orders';
import { useOpenOrderPage } from '@/appComponents/orders/useOpenOrderPage';
import type { Order } from '@/domain/order/Order';
import { usePersistFn } from '@/services/async/usePersistFn';

interface Histories {
  order: Order | undefined;
  refunds: OrderRefundRecord[] | undefined;
  cancels: OrderRefundRecord[] | undefined;
}

export const useOrderDetailActions = ({ order, refunds = [], cancels = [] }: Histories) => {
  const openPage = useOpenOrderPage();
  const open = (screen: 'orderRefundHistory' | 'orderCancellationHistory', records: OrderRefundRecord[]) =>
    order && openPage({ screen, params: { orderId: order.id, order, records } });
  return {
    onOpenRefundHistory: usePersistFn(() => open('orderRefundHistory', refunds)),
    onOpenCancellationHistory: usePersistFn(() => open('orderCancellationHistory', cancels)),
  };
};

import { defer, map } from 'rxjs';
import type { RefundOrCancel } from '@/api/enums/orderStatuses';
import type { OrderMode } from '@/domain/order/Order';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useObservableResult } from './useObservableResult';

/** The refunds or the cancellations of these orders, the newest first. Buyers get none. */
export const useOrderRefundsDetail = (orderIds: string[], type: RefundOrCancel, mode: OrderMode) => {
  const { orderService } = useServiceFactory();
  const request = () =>
    orderService.orderApiControllerOrderRefundsDetail({ orderIds, type, sortOrder: 'desc' });
  return useObservableResult(
    () => (mode === 'seller' && orderIds.length ? defer(request).pipe(map(({ data }) => data)) : undefined),
    [mode, type],
    orderIds,
  );
};

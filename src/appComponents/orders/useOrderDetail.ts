import { catchError, defer, EMPTY, map } from 'rxjs';
import type { OrderApi } from '@/api/resources/OrderApi';
import type { OrdersDetailWithRefundResponse } from '@/domain/order/OrdersDetailWithRefundResponse';
import { orderItemToOrder } from '@/services/converters/orderItemToOrder';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/** Loads, once, the details of an order and of the other orders in its parcel. */
export const orderDetail$ = (orderService: OrderApi, orderId: string) =>
  defer(() =>
    orderService.orderApiControllerOrdersDetailWithRefund({ orderId, includeOrdersInSameOrderGroup: true }),
  ).pipe(
    map(
      (detail): OrdersDetailWithRefundResponse => ({
        ...detail,
        enrichOrders: detail.enrichOrders.map((entry) => ({
          ...entry,
          order: orderItemToOrder(entry.order),
        })),
      }),
    ),
  );

/** An order's details, loaded once. Returns `initial` until then, and if the request fails. */
export const useOrderDetail = (orderId: string, initial?: OrdersDetailWithRefundResponse) => {
  const { orderService } = useServiceFactory();
  return useLocalObservable(
    () =>
      orderDetail$(orderService, orderId).pipe(
        catchError((failure) => {
          onErrorIgnore(failure);
          return EMPTY;
        }),
      ),
    [orderId],
    initial,
  );
};

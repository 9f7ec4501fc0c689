import { useState } from 'react';
import { catchError, of, throwError } from 'rxjs';
import { docDataWithIdOrNull } from '@/services/cloud/documentStreams';
import { orderDoc } from '@/services/orders/orderDoc';
import { useObservableResult } from './useObservableResult';

/** Why a page has no order to show. */
export type OrderObstacle = 'missing' | 'failed';

/** An order that this user isn't allowed to read counts as missing. */
const order$ = (orderId: string) =>
  docDataWithIdOrNull(orderDoc(orderId)).pipe(
    catchError((failure) =>
      failure?.code?.endsWith?.('permission-denied') ? of(null) : throwError(() => failure),
    ),
  );

/** Subscribes to an order's document, as soon as there is an id. `attempt` counts the calls of `retry`. */
export const useLiveOrder = (orderId: string | undefined) => {
  const [attempt, setAttempt] = useState(0);
  const { value, failure } = useObservableResult(
    () => (orderId ? order$(orderId) : undefined),
    [orderId, attempt],
  );
  const missing = value === null ? 'missing' : undefined;
  const obstacle: OrderObstacle | undefined = failure ? 'failed' : missing;
  return { order: value ?? undefined, obstacle, attempt, retry: () => setAttempt(attempt + 1) };
};

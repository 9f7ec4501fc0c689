import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { debounceTime, distinctUntilChanged, map, skip } from 'rxjs';
import type { Order } from '@/domain/order/Order';
import { isAppInForeground$ } from '@/services/async/isAppInForeground$';
import { usePersistFn } from '@/services/async/usePersistFn';
import { cloud, collectionQuery } from '@/services/cloud';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLocalObservable } from '@/services/observables/useLocalObservable';

/** In ms. After an order's document is created, it can take a moment until the search finds the order. */
const SEARCH_DELAY = 1000;

/** Calls `onNewOrder` after each order that the user places or receives while the page is in view. */
export const useOnNewOrder = (
  role: 'buyerId' | 'sellerId',
  userId: string | undefined,
  onNewOrder: () => unknown,
) => {
  const isFocused = useIsFocused();
  const isAppInForeground = useLocalObservable(() => isAppInForeground$, [], true);
  const isLookedAt = isFocused && isAppInForeground;
  const latest = usePersistFn(onNewOrder);
  useEffect(() => {
    if (!userId || !isLookedAt) return;
    const orders = cloud.firestore().collection<Order>('orders');
    const newest = orders.where(role, '==', userId).orderBy('createdAt', 'desc').limit(1);
    const following = collectionQuery(newest)
      .pipe(
        map(({ docs }) => docs[0]?.id),
        distinctUntilChanged(),
        skip(1),
        debounceTime(SEARCH_DELAY),
      )
      .subscribe({ next: () => void latest(), error: onErrorIgnore });
    return () => following.unsubscribe();
  }, [role, userId, isLookedAt, latest]);
};

import { map } from 'rxjs';
import type { Order } from '@/domain/order/Order';
import { useWatchValue } from '@/services/async/useWatchValue';
import { cloud, collectionDataWithId } from '@/services/cloud';
import { useObservableWithCurrentUser } from '@/services/session/useObservableWithCurrentUser';

const latestOrderQuery = (buyerId: string) =>
  cloud
    .firestore()
    .collection<Order>('orders')
    .where('buyerId', '==', buyerId)
    .orderBy('createdAt', 'desc')
    .limit(1);

/** Calls back with the id of the signed-in user's latest order: first with the existing one, then with each new one. */
export const useWatchForPurchasedOrder = (onPurchased: (orderId: string) => void) => {
  const latest = useObservableWithCurrentUser(
    (uid) => collectionDataWithId(latestOrderQuery(uid)).pipe(map(([order]) => order?.id ?? null)),
    'current-user:new-purchase',
  );
  useWatchValue(latest, (_, orderId) => {
    if (orderId) onPurchased(orderId);
  });
};

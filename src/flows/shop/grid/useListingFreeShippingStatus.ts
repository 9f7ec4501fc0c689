import { useEffect, useState } from 'react';
import { randomValue } from '@/domain/basics/randomValue';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { memorizeWhileInFlight } from '@/services/async/memorizeWhileInFlight';
import { makeDebug } from '@/services/debug';
import { useObservable } from '@/services/observables/useObservable';
import { services } from '@/services/registry/services';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { memoryTtlCache } from '@/services/storage/memoryTtlCache';

const debug = makeDebug('shopping');

const cacheKey = (userId: string, sellerId: string) => `freeshipping:${userId}:${sellerId}`;

/** Many products of one store become visible at once, so they share one request. */
const checkFreeShipping = memorizeWhileInFlight(async (userId: string, sellerId: string) => {
  const { freeShipping } = await services.orderService.orderApiControllerCheckFreeShipping({
    userId,
    sellerId,
  });
  memoryTtlCache.put(cacheKey(userId, sellerId), freeShipping, randomValue(60_000, 300_000));
  return freeShipping;
});

type Shipped = Pick<ProductItem, 'sellerId' | 'shippingFee' | 'dropshipDetails'>;

/** Whether shipping is free for the signed-in user. Asks the server only if the product itself doesn't say. */
export const useListingFreeShippingStatus = ({ sellerId, shippingFee, dropshipDetails }: Shipped) => {
  const userId = useObservable(currentUserId$, 'current-user-id', null);
  const isOpen = typeof shippingFee !== 'number' && !dropshipDetails;
  const key = isOpen && userId ? cacheKey(userId, sellerId) : undefined;
  const [fetchedStatus, setFetchedStatus] = useState(() =>
    key ? memoryTtlCache.get<boolean>(key) : undefined,
  );

  useEffect(() => {
    const known = key ? memoryTtlCache.get<boolean>(key) : undefined;
    setFetchedStatus(known);
    if (!key || !userId || known !== undefined) return;
    let isWanted = true;
    checkFreeShipping(userId, sellerId).then(
      (isFree) => isWanted && setFetchedStatus(isFree),
      (failure) => debug.error('%s', failure),
    );
    return () => {
      isWanted = false;
    };
  }, [key, userId, sellerId]);
  return { isFreeShipping: isOpen ? fetchedStatus : shippingFee === 0 };
};

import { useState } from 'react';
import { filter, firstValueFrom, map } from 'rxjs';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserPrivateProfile$ } from '@/services/session/currentUserPrivateProfile$';
import { useResetNewOrderMessages } from './useResetNewOrderMessages';

/** For sellers who have never looked: before the first order of all. */
const LONG_AGO = new Date(2000, 1, 1);

const lastLookOf = (sellerId: string) =>
  firstValueFrom(
    currentUserPrivateProfile$.pipe(
      filter((profile) => profile?.id === sellerId),
      map((profile) => profile?.startDateToCountNewOrders?.toDate() ?? LONG_AGO),
    ),
  );

/** How many orders are new to the seller; 0 until they are first counted. */
export const useNewOrderCount = (sellerId: string | undefined) => {
  const { searchService } = useServiceFactory();
  const [count, setCount] = useState(0);
  const resetMessages = useResetNewOrderMessages(sellerId);
  const refetch = usePersistFn(async () => {
    if (!sellerId) return 0;
    const { total } = await searchService.searchApiControllerSearchSellerOrders({
      storeId: sellerId,
      pageNo: 1,
      pageSize: 0,
      createdAfter: (await lastLookOf(sellerId)).toISOString(),
    });
    setCount(total);
    return total;
  });
  const reset = usePersistFn(() => resetMessages().then(() => setCount(0), onErrorIgnore));
  return [count, refetch, reset] as const;
};

import { useRef, useState } from 'react';
import { filter, firstValueFrom, map } from 'rxjs';
import { untilEmitted } from '@/services/async/untilEmitted';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserPrivateProfile$ } from '@/services/session/currentUserPrivateProfile$';
import { useResetNewOrderMessages } from './useResetNewOrderMessages';

/** For sellers who have never looked at their orders: a date before any order. */
const LONG_AGO = new Date(2000, 1, 1);

const lastLook$ = (sellerId: string) =>
  currentUserPrivateProfile$.pipe(
    filter((profile) => profile?.id === sellerId),
    map((profile) => profile?.startDateToCountNewOrders?.toDate() ?? LONG_AGO),
  );

/** Returns the number of new orders, 0 until they are counted, and functions that count again and mark all as seen. */
export const useNewOrderCount = (sellerId: string | undefined) => {
  const { searchService } = useServiceFactory();
  const [count, setCount] = useState(0);
  const resetMessages = useResetNewOrderMessages(sellerId);
  /** Resolves when the profile has the time of the last look. A count before that would include seen orders. */
  const latestLook = useRef<Promise<void>>(undefined);
  const refetch = usePersistFn(async () => {
    if (!sellerId) return 0;
    await latestLook.current;
    const { total } = await searchService.searchApiControllerSearchSellerOrders({
      storeId: sellerId,
      pageNo: 1,
      pageSize: 0,
      createdAfter: (await firstValueFrom(lastLook$(sellerId))).toISOString(),
    });
    setCount(total);
    return total;
  });
  const look = async () => {
    if (!sellerId) return;
    const before = await firstValueFrom(lastLook$(sellerId));
    await resetMessages();
    setCount(0);
    await untilEmitted(lastLook$(sellerId), (date) => date > before);
  };
  const reset = usePersistFn(async () => {
    latestLook.current = look().catch(onErrorIgnore);
    await latestLook.current;
  });
  return [count, refetch, reset] as const;
};

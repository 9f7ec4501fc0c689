import { useCallback, useEffect } from 'react';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import AppStorage, { Key } from '@/services/storage/AppStorage';

export interface BuyerStats {
  orders?: number;
  viewedShows?: number;
}

/** What a buyer has done in one store: the last known numbers first, then the server's. */
export const useBuyerStatsFromStore = (buyerId: string | undefined, storeId: string | undefined) => {
  const { searchService } = useServiceFactory();
  const stats$ = AppStorage.behaviorSubject$<BuyerStats>(
    buyerId && storeId ? `${buyerId}:buyer_stats_from:${storeId}` : Key.InvalidKey,
  );
  const refetch = useCallback(async () => {
    if (!buyerId || !storeId || buyerId === storeId) return;
    await searchService
      .searchApiControllerGetBuyerStatsForGivenStore({ storeId, buyerId })
      .then((stats) => stats$.next(stats), onErrorIgnore);
  }, [buyerId, storeId, searchService, stats$]);
  useEffect(() => void refetch(), [refetch]);
  return [useBehaviorSubject(stats$)[0] ?? undefined, refetch] as const;
};

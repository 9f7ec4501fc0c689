import { BehaviorSubject, firstValueFrom, Subject } from 'rxjs';
import type { AnyShow } from '@/domain/show/AnyShow';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useStableRef } from '@/services/observables/useStableRef';
import type { AsyncPaginationState } from '@/services/paging/PaginationState';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { feeds$ } from './feeds$';

const nothingMore = async () => {};

/** A seller's feed: a single page, with only the latest videos. Its live and upcoming shows update by themselves. */
export const useSellerFeeds = (): AsyncPaginationState<AnyShow> => {
  const { userId, features$ } = useProfileContext();
  const { searchService } = useServiceFactory();
  const restart$ = useStableRef(() => new BehaviorSubject(0));
  const merged$ = useStableRef(() => new Subject<void>());
  const feed = useLocalObservable(
    () => feeds$(searchService, features$, userId, restart$, merged$),
    [searchService, features$, userId],
    null,
  );
  const refresh = usePersistFn(async () => {
    const isMerged = firstValueFrom(merged$);
    restart$.next(restart$.value + 1);
    await isMerged;
  });
  const isWaiting = feed === null;
  return {
    data: feed ?? [],
    isInitializing: isWaiting,
    isRefreshing: isWaiting,
    isLoadingMore: false,
    hasMore: false,
    isFirstLoad: false,
    loadMore: nothingMore,
    refresh,
    reset: refresh,
    catchUp: refresh,
  };
};

import { useEffect } from 'react';
import { filter, interval, withLatestFrom } from 'rxjs';
import { useIsPageFocused$ } from '@/components/navigation/useIsPageFocused$';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { REFRESH_TIME } from '@/flows/discovery/rows/refreshTime';
import { withId } from '@/flows/discovery/rows/withId';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { useAsyncPaginationWithCursor } from '@/services/paging/useAsyncPaginationWithCursor';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { fetchNewSellers, type NewSellersFilter } from './fetchNewSellers';

const debug = makeDebug('discovery:new-to-zezozoredaz-v2', isDebugEnabled('discovery'));

/** The first page that the row began with, and all that has come since. */
export const useNewSellers = (
  firstPage: CurrentShow[],
  cursor: string | undefined,
  shown: NewSellersFilter,
) => {
  const services = useServiceFactory();
  const isFocused$ = useIsPageFocused$();
  const { data, error, isLoadingMore, loadMore, refresh } = useAsyncPaginationWithCursor(
    async ({ nextKey }) => {
      const { shows, nextCursor } = await fetchNewSellers(services, shown, nextKey);
      return { data: shows.map(withId), nextKey: nextCursor };
    },
    { keepDataBeforeRefresh: true },
    { data: firstPage.map(withId), nextKey: cursor },
  );

  useEffect(() => {
    const refreshing = interval(REFRESH_TIME)
      .pipe(
        withLatestFrom(isFocused$),
        filter(([, isFocused]) => isFocused),
      )
      .subscribe(() => {
        debug('refreshing new to zezozoredaz sellers... ');
        void refresh();
      });
    return () => refreshing.unsubscribe();
  }, [isFocused$, refresh]);

  // When the loading tile goes, the row is at its end again: a page that fails would be asked for without end.
  return { shows: data, isLoadingMore, loadMore: error ? undefined : loadMore };
};

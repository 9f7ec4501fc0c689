import { useEffect, useRef } from 'react';
import { filter, interval, merge, skip, withLatestFrom } from 'rxjs';
import { useIsPageVisible$ } from '@/components/navigation/useIsPageVisible$';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import { REFRESH_TIME } from '@/flows/discovery/rows/refreshTime';
import { useInfiniteList } from '@/services/paging/useInfiniteList';
import { usePageSize } from '@/services/paging/usePageSize';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useAvailableShowPageSize } from './availableShowPageSize';
import { debug } from './debug';
import { type AvailableShowsFilter, fetchAvailableShows } from './fetchAvailableShows';

/** The first page that the row began with, and all that has come since. */
export const useAvailableShows = (firstPage: CurrentShow[], shown: AvailableShowsFilter) => {
  const services = useServiceFactory();
  const pageSize = usePageSize(useAvailableShowPageSize());
  const isVisible$ = useIsPageVisible$();
  const isStarted = useRef(false);
  const { data, status, refresh, fetchMore } = useInfiniteList({
    limit: pageSize,
    initialData: firstPage,
    keyExtractor: (show) => showInfo(show).identifier,
    query: async (offset) => {
      if (!isStarted.current) {
        isStarted.current = true;
        return firstPage;
      }
      return fetchAvailableShows(services, shown, { pageNo: Math.floor(offset / pageSize) + 1, pageSize });
    },
  });

  useEffect(() => {
    const ticks$ = interval(REFRESH_TIME).pipe(
      withLatestFrom(isVisible$),
      filter(([, isVisible]) => isVisible),
    );
    const returns$ = isVisible$.pipe(filter(Boolean), skip(1));
    const refreshing = merge(ticks$, returns$).subscribe(() => {
      debug('refreshing available shows... ');
      refresh();
    });
    return () => refreshing.unsubscribe();
  }, [isVisible$, refresh]);

  const loadMore = () => {
    debug('fetch more available shows... ');
    return fetchMore();
  };
  return { shows: data, isLoading: status.isLoading, loadMore };
};

import type { CurrentShow } from '@/domain/show/CurrentShow';
import { useRowCatchUp } from '@/flows/discovery/rows/useRowCatchUp';
import { withId } from '@/flows/discovery/rows/withId';
import { useAsyncPaginationWithCursor } from '@/services/paging/useAsyncPaginationWithCursor';
import { usePageSize } from '@/services/paging/usePageSize';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useAvailableShowPageSize } from './availableShowPageSize';
import { type AvailableShowsFilter, fetchAvailableShows } from './fetchAvailableShows';

/** The row's shows: the given first page, and the pages loaded since. */
export const useAvailableShows = (firstPage: CurrentShow[], shown: AvailableShowsFilter) => {
  const services = useServiceFactory();
  const pageSize = usePageSize(useAvailableShowPageSize());
  const toPage = (shows: CurrentShow[], pageNo: number) => ({
    data: shows.map(withId),
    nextKey: shows.length === pageSize ? String(pageNo + 1) : undefined,
  });
  const { data, isLoadingMore, loadMore, catchUp } = useAsyncPaginationWithCursor(
    async ({ nextKey = '1' }) => {
      const pageNo = Number(nextKey);
      return toPage(await fetchAvailableShows(services, shown, { pageNo, pageSize }), pageNo);
    },
    {},
    toPage(firstPage, 1),
  );
  useRowCatchUp(catchUp);
  return { shows: data, isLoadingMore, loadMore };
};

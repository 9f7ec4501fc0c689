import type { CurrentShow } from '@/domain/show/CurrentShow';
import { useRowCatchUp } from '@/flows/discovery/rows/useRowCatchUp';
import { withId } from '@/flows/discovery/rows/withId';
import { useAsyncPaginationWithCursor } from '@/services/paging/useAsyncPaginationWithCursor';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { fetchNewSellers, type NewSellersFilter } from './fetchNewSellers';

/** The row's sellers: the given first page, and the pages loaded since. */
export const useNewSellers = (
  firstPage: CurrentShow[],
  cursor: string | undefined,
  shown: NewSellersFilter,
) => {
  const services = useServiceFactory();
  const { data, isLoadingMore, loadMore, catchUp } = useAsyncPaginationWithCursor(
    async ({ nextKey }) => {
      const { shows, nextCursor } = await fetchNewSellers(services, shown, nextKey);
      return { data: shows.map(withId), nextKey: nextCursor };
    },
    {},
    { data: firstPage.map(withId), nextKey: cursor },
  );
  useRowCatchUp(catchUp);
  return { shows: data, isLoadingMore, loadMore };
};

import { EmptyProductSearchResults } from '@/appComponents/listings/EmptyProductSearchResults';
import { ListFailure } from '@/components/lists/ListFailure';
import type { PaginationState } from '@/services/paging/PaginationState';

/** What stands in place of the products of a search that has none. Only an answer says that nothing matches. */
export const searchOutcome = ({ error, isRefreshing, loadMore }: PaginationState<unknown>) => {
  if (error) return <ListFailure onRetry={loadMore} style={{ marginTop: 60 }} />;
  return isRefreshing ? undefined : <EmptyProductSearchResults />;
};

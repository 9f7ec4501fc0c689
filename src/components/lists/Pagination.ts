import type { PaginationState } from '@/services/paging/PaginationState';

/** What a paged list needs to know of its source. */
export type Pagination<Item> = Pick<
  PaginationState<Item>,
  'isInitializing' | 'data' | 'loadMore' | 'reset' | 'hasMore' | 'isLoadingMore' | 'error'
> &
  Partial<Pick<PaginationState<Item>, 'isRefreshing'>>;

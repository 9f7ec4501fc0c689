import type { PaginationState } from './PaginationState';

const nothing = async () => {};

/** The state of a fully loaded list. */
export const mockPaginationState = <Item>(
  data: Item[],
  overrides?: Partial<PaginationState<Item>>,
): PaginationState<Item> => ({
  isInitializing: false,
  isLoadingMore: false,
  isRefreshing: false,
  hasMore: false,
  loadMore: nothing,
  reset: nothing,
  refresh: nothing,
  catchUp: nothing,
  ...overrides,
  data,
});

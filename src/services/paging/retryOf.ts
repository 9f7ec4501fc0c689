import type { PaginationState } from './PaginationState';

/** Returns the operation that retries after a failure: `reset` if even the first page is missing. */
export const retryOf = <Item>({
  data,
  loadMore,
  reset,
}: Pick<PaginationState<Item>, 'data' | 'loadMore' | 'reset'>) => (data.length ? loadMore : reset);

import type { PaginationState } from './PaginationState';

/** What asks again after a failure. Without a first page there is none that could follow it. */
export const retryOf = <Item>({
  data,
  loadMore,
  reset,
}: Pick<PaginationState<Item>, 'data' | 'loadMore' | 'reset'>) => (data.length ? loadMore : reset);

import type { AnyShow } from '@/domain/show/AnyShow';
import type { AsyncPaginationState } from '@/services/paging/PaginationState';

/** Combines the states of lists that load independently, to show their items in one grid. */
export const joinPaginations = (
  data: AnyShow[],
  lists: readonly AsyncPaginationState<unknown>[],
): AsyncPaginationState<AnyShow> => {
  const all = async (run: (list: AsyncPaginationState<unknown>) => Promise<void>) => {
    await Promise.allSettled(lists.map(run));
  };
  return {
    data,
    isInitializing: lists.every(({ isInitializing }) => isInitializing),
    isLoadingMore: lists.some(({ isLoadingMore }) => isLoadingMore),
    isRefreshing: lists.some(({ isRefreshing }) => isRefreshing),
    hasMore: lists.some(({ hasMore }) => hasMore),
    error: lists.find(({ error }) => error)?.error,
    isFirstLoad: lists.every(({ isFirstLoad }) => isFirstLoad),
    loadMore: async () => {
      for (const { hasMore, loadMore } of lists) if (hasMore) void loadMore();
    },
    reset: () => all(({ reset }) => reset()),
    refresh: () => all(({ refresh }) => refresh()),
    catchUp: () => all(({ catchUp }) => catchUp()),
  };
};

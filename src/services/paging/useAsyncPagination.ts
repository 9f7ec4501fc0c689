import type { AsyncPaginationState } from './PaginationState';
import { type AsyncPaginationOptions, useLoadedPages } from './useLoadedPages';

type PageLoader<Item> = (page: { page: number }) => Promise<{ data: Item[]; nextPageNumber?: number | null }>;

/** A list that grows by numbered pages. When the search behind the loader changes, call `reset`. */
export const useAsyncPagination = <Item extends { id: string }>(
  loader: PageLoader<Item>,
  options?: AsyncPaginationOptions<Item>,
): AsyncPaginationState<Item> =>
  useLoadedPages(
    async (page: number) => {
      const { data, nextPageNumber } = await loader({ page });
      return { data, next: nextPageNumber ?? undefined };
    },
    { ...options, first: 1 },
  );

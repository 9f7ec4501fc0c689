import type { Page } from '@/api/models/records';
import { isHasMore } from './isHasMore';

type FetchPage<Result> = (page: { pageSize: number; pageNumber: number }) => Promise<Result>;

/** Returns a loader of full pages: if `itemsOf` drops rows, it loads further pages to fill up. */
export const withPaginatedResponseMapper =
  <Result extends Page<unknown>, Item>(
    { pageSize }: { pageSize: number },
    fetchPage: FetchPage<Result>,
    itemsOf: (result: Result) => Item[],
  ) =>
  async ({ page }: { page: number }): Promise<{ data: Item[]; nextPageNumber?: number }> => {
    const data: Item[] = [];
    for (let pageNumber = page; ; pageNumber++) {
      const result = await fetchPage({ pageSize, pageNumber });
      data.push(...itemsOf(result));
      // With an estimated total `isHasMore` is always true, so only an empty page marks the end.
      const isPastEnd = !result.exact && !result.data.rows.length;
      if (isPastEnd || !isHasMore({ pageSize, pageNo: pageNumber }, result)) return { data };
      if (data.length >= pageSize) return { data, nextPageNumber: pageNumber + 1 };
    }
  };

import type { Page } from '@/api/models/records';
import { isHasMore } from './isHasMore';

type FetchPage<Answer> = (page: { pageSize: number; pageNumber: number }) => Promise<Answer>;

/** Returns a loader of full pages: if `itemsOf` drops rows, it loads further pages to fill up. */
export const withPaginatedResponseMapper =
  <Answer extends Page<unknown>, Item>(
    { pageSize }: { pageSize: number },
    fetchPage: FetchPage<Answer>,
    itemsOf: (answer: Answer) => Item[],
  ) =>
  async ({ page }: { page: number }): Promise<{ data: Item[]; nextPageNumber?: number }> => {
    const data: Item[] = [];
    for (let pageNumber = page; ; pageNumber++) {
      const answer = await fetchPage({ pageSize, pageNumber });
      data.push(...itemsOf(answer));
      // With an estimated total `isHasMore` is always true, so only an empty page marks the end.
      const isPastEnd = !answer.exact && !answer.data.rows.length;
      if (isPastEnd || !isHasMore({ pageSize, pageNo: pageNumber }, answer)) return { data };
      if (data.length >= pageSize) return { data, nextPageNumber: pageNumber + 1 };
    }
  };

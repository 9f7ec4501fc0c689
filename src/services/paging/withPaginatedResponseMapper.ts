import type { Page } from '@/api/models/records';
import { isHasMore } from './isHasMore';

type FetchPage<Answer> = (page: { pageSize: number; pageNumber: number }) => Promise<Answer>;

/** Makes a loader of whole pages, although the mapping may drop rows. */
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
      // A guessed total promises more for ever: there only an empty page tells the end.
      const isPastEnd = !answer.exact && !answer.data.rows.length;
      if (isPastEnd || !isHasMore({ pageSize, pageNo: pageNumber }, answer)) return { data };
      if (data.length >= pageSize) return { data, nextPageNumber: pageNumber + 1 };
    }
  };

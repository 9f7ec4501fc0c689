import type { Page } from '@/api/models/records';

type Count = Pick<Partial<Page<unknown>>, 'total' | 'exact'>;

/** Whether a search has a page after this one. A guessed total says nothing. */
export const isHasMore = (
  { pageSize, pageNo }: { pageSize: number; pageNo: number },
  answer: Count,
): boolean => ('exact' in answer && answer.exact !== true) || pageSize * pageNo < (answer.total ?? 0);

import type { Page } from '@/api/models/records';

type Count = Pick<Partial<Page<unknown>>, 'total' | 'exact'>;

/** Whether a search has another page after this one. If the total is only an estimate, there may always be one. */
export const isHasMore = (
  { pageSize, pageNo }: { pageSize: number; pageNo: number },
  result: Count,
): boolean => ('exact' in result && result.exact !== true) || pageSize * pageNo < (result.total ?? 0);

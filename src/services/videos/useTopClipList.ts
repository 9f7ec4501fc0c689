import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { useAsyncPaginationWithCursor } from '@/services/paging/useAsyncPaginationWithCursor';
import { clipsOfPage } from './clipSearchResultItemToKesClipVideoInfo';
import { getTopClips } from './clipsApi';

const isOpen = ({ status, visibility }: { status?: string; visibility?: string }) =>
  status === 'processed' && visibility === 'public';

/** The newest clips of all sellers. A page may contain fewer clips than requested, even if more pages follow. */
export const useTopClipList = (pageSize?: number) => {
  const load = async ({ nextKey }: { nextKey?: string }): Promise<{ data: AnyVideo[]; nextKey?: string }> => {
    const { items, lastEvaluatedKey } = await getTopClips(nextKey, pageSize);
    const data = clipsOfPage(items).filter(isOpen);
    // An empty list can't be scrolled to load more: load the next page immediately.
    if (!data.length && lastEvaluatedKey) return load({ nextKey: lastEvaluatedKey });
    return { data, nextKey: lastEvaluatedKey };
  };
  return useAsyncPaginationWithCursor(load, { keepDataBeforeRefresh: true });
};

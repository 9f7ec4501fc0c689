import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { useAsyncPaginationWithCursor } from '@/services/paging/useAsyncPaginationWithCursor';
import { clipsOfPage } from './clipSearchResultItemToKesClipVideoInfo';
import { getTopClips } from './clipsApi';

/** The newest clips of all sellers. A page may hold fewer than it was asked for, and more may still follow. */
export const useTopClipList = (pageSize?: number) =>
  useAsyncPaginationWithCursor<AnyVideo>(
    async ({ nextKey }) => {
      const { items, count, lastEvaluatedKey } = await getTopClips(nextKey, pageSize);
      const isOpen = ({ status, visibility }: { status?: string; visibility?: string }) =>
        status === 'processed' && visibility === 'public';
      return {
        data: clipsOfPage(items).filter(isOpen),
        count,
        nextKey: lastEvaluatedKey,
      };
    },
    { keepDataBeforeRefresh: true },
  );

import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import { useAsyncPaginationWithCursor } from '@/services/paging/useAsyncPaginationWithCursor';
import { clipsOfPage } from './clipSearchResultItemToKesClipVideoInfo';
import { getClipsBySellerId } from './clipsApi';

/** All clips of a seller; private and unfinished ones only for their owner. Buyers have no clips. */
export const useKesClipList = ({ mode, uid }: { mode: 'seller' | 'buyer'; uid: string }, pageSize?: number) =>
  useAsyncPaginationWithCursor<AnyVideo>(
    async ({ nextKey }) => {
      if (mode !== 'seller') return { data: [], count: 0 };
      const { items, count, lastEvaluatedKey } = await getClipsBySellerId(uid, nextKey, pageSize);
      return { data: clipsOfPage(items), count, nextKey: lastEvaluatedKey };
    },
    { keepDataBeforeRefresh: true },
  );

import { isPublishedClip } from '@/appComponents/floatingPreview/isPublishedClip';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { useAsyncPaginationWithCursor } from '@/services/paging/useAsyncPaginationWithCursor';
import { clipsOfPage } from '@/services/videos/clipSearchResultItemToKesClipVideoInfo';
import { getClipsBySellerId } from '@/services/videos/clipsApi';
import { useVideoMessageList } from '@/services/videos/useVideoMessageList';
import { publicReviews } from './publicReviews';

/** A seller's published clips, and buyers' video reviews of the seller's products. Each list loads by itself. */
export const useProfileClips = (pageSize = 20) => {
  const { userId } = useProfileContext();
  const clipsPagination = useAsyncPaginationWithCursor(
    async ({ nextKey }) => {
      const { items, count, lastEvaluatedKey } = await getClipsBySellerId(userId, nextKey);
      const clips = clipsOfPage(items).filter(isPublishedClip);
      return { data: clips, nextKey: lastEvaluatedKey, count };
    },
    { keepDataBeforeRefresh: true },
  );
  const reviewsPagination = useVideoMessageList(publicReviews(userId, 'toSeller'), pageSize);
  return { clipsPagination, reviewsPagination };
};

import { messageItemToMessage } from '@/services/converters/messageItemToMessage';
import { isHasMore } from '@/services/paging/isHasMore';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { type OrderVideoCriteria, queryOrderVideos } from './queryOrderVideos';

/** Reviews and thank-you videos of orders. Call `refresh` when the criteria have changed. */
export const useVideoMessageList = (criteria: OrderVideoCriteria, pageSize: number) => {
  const { searchService } = useServiceFactory();
  return useAsyncPagination(
    async ({ page }) => {
      const result = await queryOrderVideos(searchService, criteria, page, pageSize);
      return {
        data: result.data.rows.map(messageItemToMessage),
        nextPageNumber: isHasMore({ pageSize, pageNo: page }, result) ? page + 1 : undefined,
      };
    },
    { keepDataBeforeRefresh: true },
  );
};

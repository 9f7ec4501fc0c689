import { storeListingItemToListing } from '@/services/converters/listings';
import { isHasMore } from '@/services/paging/isHasMore';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';

const pageSize = 24;

/** What the signed-in seller's storefront shows, the newest first. */
export const useNewestPublicListings = () => {
  const { searchService } = useServiceFactory();
  return useAsyncPagination(
    async ({ page: pageNo }) => {
      const answer = await searchService.searchApiControllerSearchPublicListingsV2({
        sellerIds: [requireUserId()],
        pageNo,
        pageSize,
        query: '',
        order: 'desc',
        sortBy: 'createdAt',
      });
      return {
        data: answer.data.rows.map((row) => storeListingItemToListing(row)),
        nextPageNumber: isHasMore({ pageSize, pageNo }, answer) ? pageNo + 1 : undefined,
      };
    },
    { keepDataBeforeRefresh: true },
  );
};

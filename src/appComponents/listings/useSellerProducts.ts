import { storeListingItemToListing } from '@/services/converters/listings';
import { isHasMore } from '@/services/paging/isHasMore';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

const pageSize = 24;

/** What the signed-in seller's storefront offers, newest first. Another `query` needs a list of its own. */
export const useSellerProducts = (query = '') => {
  const { searchService } = useServiceFactory();
  const sellerId = useCurrentUserId();
  return useAsyncPagination(
    async ({ page: pageNo }) => {
      if (!sellerId) return { data: [] };
      const answer = await searchService.searchApiControllerSearchPublicListingsV2({
        sellerIds: [sellerId],
        pageNo,
        pageSize,
        query,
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

import { storeListingItemToListing } from '@/services/converters/listings';
import { isHasMore } from '@/services/paging/isHasMore';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

const pageSize = 24;

/**
 * The listings in the signed-in seller's storefront, newest first. Another `query` doesn't reload the list: remount the
 * component with a `key`.
 */
export const useSellerProducts = (query = '') => {
  const { searchService } = useServiceFactory();
  const sellerId = useCurrentUserId();
  return useAsyncPagination(
    async ({ page: pageNo }) => {
      if (!sellerId) return { data: [] };
      const response = await searchService.searchApiControllerSearchPublicListingsV2({
        sellerIds: [sellerId],
        pageNo,
        pageSize,
        query,
        order: 'desc',
        sortBy: 'createdAt',
      });
      return {
        data: response.data.rows.map((row) => storeListingItemToListing(row)),
        nextPageNumber: isHasMore({ pageSize, pageNo }, response) ? pageNo + 1 : undefined,
      };
    },
    { keepDataBeforeRefresh: true },
  );
};

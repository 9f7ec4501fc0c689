import { SearchApiControllerSearchMyStoreListingsOrderEnum as Order } from '@/api/enums/sorting';
import { ListingStatus } from '@/domain/enums/listings';
import { apiServerMyStoreListingToListing } from '@/services/converters/listings';
import { isHasMore } from '@/services/paging/isHasMore';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';

export interface InventorySearchOptions {
  pageSize?: number;
  excludeKvrSourcedProducts?: boolean;
}

/** The signed-in seller's active listings that match `query`; all of them if it is empty. */
export const useInventorySearch = (
  query: string,
  { pageSize = 10, excludeKvrSourcedProducts }: InventorySearchOptions = {},
) => {
  const { searchService } = useServiceFactory();
  return useAsyncPagination(
    async ({ page: pageNo }) => {
      const response = await searchService.searchApiControllerSearchMyStoreListings({
        sellerId: requireUserId(),
        status: ListingStatus.Active,
        pageNo,
        pageSize,
        query,
        order: Order.Desc,
        sortBy: 'createdAt',
        isDropship: excludeKvrSourcedProducts ? false : undefined,
      });
      return {
        data: response.data.rows.map(apiServerMyStoreListingToListing),
        nextPageNumber: isHasMore({ pageSize, pageNo }, response) ? pageNo + 1 : undefined,
      };
    },
    { keepDataBeforeRefresh: true, dropDataOnFailedRefresh: true },
  );
};

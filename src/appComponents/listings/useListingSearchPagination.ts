import { storeListingItemToListing } from '@/services/converters/listings';
import { isHasMore } from '@/services/paging/isHasMore';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

interface ListingSearch {
  text: string;
  sellerId: string | undefined;
  /** If set, only this live show's listings are searched, not the whole storefront. */
  liveStreamId?: string;
  pageSize: number;
  /** Called with each page of results from the server. */
  callback?: (response: object) => void;
}

/** Searches a seller's listings, page by page. Sends no request while the search text is empty. */
export const useListingSearchPagination = ({
  text,
  sellerId,
  liveStreamId,
  pageSize,
  callback,
}: ListingSearch) => {
  const { searchService } = useServiceFactory();
  const query = text.trim();
  return useAsyncPagination(
    async ({ page: pageNo }) => {
      if (!query || !sellerId) return { data: [] };
      const page = { pageNo, pageSize, query };
      const response = await (liveStreamId
        ? searchService.searchApiControllerSearchLiveStreamsListings({ liveStreamId, ...page })
        : searchService.searchApiControllerSearchPublicListingsV2({ sellerIds: [sellerId], ...page }));
      callback?.(response);
      return {
        data: response.data.rows.map((row) =>
          storeListingItemToListing(row, { isEventTicket: false, requireShipping: true }),
        ),
        nextPageNumber: isHasMore({ pageSize, pageNo }, response) ? pageNo + 1 : undefined,
      };
    },
    { keepDataBeforeRefresh: true, dropDataOnFailedRefresh: true },
  );
};

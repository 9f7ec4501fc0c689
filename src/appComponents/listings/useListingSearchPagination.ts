import { storeListingItemToListing } from '@/services/converters/listings';
import { isHasMore } from '@/services/paging/isHasMore';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

interface ListingSearch {
  text: string;
  sellerId: string | undefined;
  /** Searches what this show sells, not the whole storefront. */
  liveStreamId?: string;
  pageSize: number;
  /** Hears of every answer of the server. */
  callback?: (answer: object) => void;
}

/** Searches what a seller offers, page by page. Without a word to search for nothing is sent. */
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
      const answer = await (liveStreamId
        ? searchService.searchApiControllerSearchLiveStreamsListings({ liveStreamId, ...page })
        : searchService.searchApiControllerSearchPublicListingsV2({ sellerIds: [sellerId], ...page }));
      callback?.(answer);
      return {
        data: answer.data.rows.map((row) =>
          storeListingItemToListing(row, { isEventTicket: false, requireShipping: true }),
        ),
        nextPageNumber: isHasMore({ pageSize, pageNo }, answer) ? pageNo + 1 : undefined,
      };
    },
    { keepDataBeforeRefresh: true, dropDataOnFailedRefresh: true },
  );
};

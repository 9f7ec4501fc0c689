import { useMemo, useRef, useState } from 'react';
import { map } from 'rxjs';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { ListingStatus } from '@/domain/enums/listings';
import type { Listing } from '@/domain/listing/Listing';
import { usePersistFn } from '@/services/async/usePersistFn';
import { snapshotsToDataArrayWithId } from '@/services/cloud';
import { storeListingItemToListing } from '@/services/converters/listings';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { isHasMore } from '@/services/paging/isHasMore';
import { useAsyncPagination } from '@/services/paging/useAsyncPagination';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { type Edits, withEdits } from './withEdits';

const PAGE_SIZE = 40;
/** How long the search index takes to include a saved change, in ms. */
const SEARCH_DELAY = 5000;
const NO_LISTINGS: Listing[] = [];

/** All listings of a seller's own store, newest first, or those that match the search. */
export const useInventoryProducts = (sellerId: string) => {
  const { searchService, listingFirestoreHelper } = useServiceFactory();
  const searched = useRef('');
  const [edits, setEdits] = useState<Edits>(new Map());
  const savedAt = useRef(new Map<string, number>());
  /**
   * Drops the local edits that the search results include by now. The results are newer, and include the latest sales.
   */
  const forgetEditsOf = (found: Listing[], requestedAt: number) => {
    const known = found.filter(
      ({ id }) => requestedAt - (savedAt.current.get(id) ?? requestedAt) > SEARCH_DELAY,
    );
    setEdits((all) => new Map([...all].filter(([edited]) => !known.some(({ id }) => id === edited))));
  };
  const pagination = useAsyncPagination(
    async ({ page: pageNo }) => {
      const requestedAt = Date.now();
      const response = await searchService.searchApiControllerSearchMyStoreListings({
        sellerId,
        query: searched.current || undefined,
        pageNo,
        pageSize: PAGE_SIZE,
        sortBy: 'createdAt',
        order: 'desc',
      });
      const data = response.data.rows.map((row) => storeListingItemToListing(row));
      forgetEditsOf(data, requestedAt);
      return {
        data,
        nextPageNumber: isHasMore({ pageSize: PAGE_SIZE, pageNo }, response) ? pageNo + 1 : undefined,
      };
    },
    { keepDataBeforeRefresh: true },
  );
  useOnPageReturn(pagination.catchUp);
  const [created, setCreated] = useState<Listing[]>([]);
  const search = usePersistFn((text: string) => {
    const query = text.trim();
    if (query === searched.current) return;
    searched.current = query;
    setCreated([]);
    void pagination.refresh();
  });

  const publicListings = useLocalObservable(
    () =>
      listingFirestoreHelper
        .getStorePublicListingsUpdateQuery(sellerId)()
        .pipe(
          map(({ docs }) =>
            snapshotsToDataArrayWithId(docs).filter(({ status }) => status === ListingStatus.Active),
          ),
        ),
    [sellerId, listingFirestoreHelper],
    NO_LISTINGS,
  );
  const featuredIds = useMemo(() => new Set(publicListings.map(({ id }) => id)), [publicListings]);
  return {
    pagination: { ...pagination, data: withEdits(pagination.data, created, edits) },
    search,
    publicListings,
    featuredIds,
    onCreated: (listing: Listing) => setCreated([listing, ...created]),
    onChanged: (id: string, listing: Listing | null) => {
      savedAt.current.set(id, Date.now());
      setEdits(new Map(edits).set(id, listing));
    },
  };
};

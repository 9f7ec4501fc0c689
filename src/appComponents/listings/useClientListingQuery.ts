import { useMemo } from 'react';
import { combineLatest, map, type OperatorFunction, of, switchMap } from 'rxjs';
import { assertNever } from '@/domain/basics/assertNever';
import type { Listing } from '@/domain/listing/Listing';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { showInfo } from '@/domain/show/showInfo';
import {
  type DocumentSnapshot,
  type ObservableQuery,
  type ObservableQueryResult,
  snapshotToDataWithId,
  wrapObservableQuery,
} from '@/services/cloud';
import type { ListingFirestoreHelper } from '@/services/listings/ListingFirestoreHelper';
import type { LiveQuery } from '@/services/paging/LiveQuery';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { eventTicketQuery, existingTicketOrders } from '@/services/shows/eventTickets';

interface ListingSource {
  query: LiveQuery<Listing>;
  /** The same listings, last changed first. */
  updateQuery?: LiveQuery<Listing>;
}

type Documents = ObservableQueryResult<DocumentSnapshot<Listing>[], unknown>;
type Listings = ObservableQueryResult<Listing[], unknown>;

const toListings =
  (more: (listing: Listing) => Partial<Listing>) =>
  ({ docs, querySnapshot }: Documents): Listings => ({
    querySnapshot,
    docs: docs.map((snapshot) => {
      const listing = snapshotToDataWithId(snapshot);
      return { ...listing, requireShipping: true, ...more(listing) };
    }),
  });
const asProducts = (query: ObservableQuery<Documents>) =>
  wrapObservableQuery(query, map(toListings(() => ({ isEventTicket: false }))));

/** Adds to each ticket how many the signed-in user has bought. */
const withOwnTickets = (eventId: string): OperatorFunction<Documents, Listings> =>
  switchMap((documents) =>
    combineLatest([of(documents), existingTicketOrders(eventId)]).pipe(
      map(([tickets, orders]) =>
        toListings(({ id }) => ({
          isEventTicket: true,
          existingPurchaseQuantity: orders.filter(({ showTicketId }) => showTicketId === id).length,
        }))(tickets),
      ),
    ),
  );

const sourceOf = (
  type: CurrentShow['type'],
  identifier: string,
  sellerId: string | undefined,
  listings: ListingFirestoreHelper,
): ListingSource => {
  switch (type) {
    case 'liveShow':
    case 'replay':
      return {
        query: asProducts(listings.getLiveStreamListings(identifier)),
        updateQuery: asProducts(listings.getLiveStreamListingsUpdateQuery(identifier)),
      };
    case 'upcomingShow':
    case 'seller':
      if (!sellerId) break;
      return {
        query: asProducts(listings.getStorePublicListings(sellerId)),
        updateQuery: asProducts(listings.getStorePublicListingsUpdateQuery(sellerId)),
      };
    case 'event':
      return { query: wrapObservableQuery(eventTicketQuery(identifier), withOwnTickets(identifier)) };
    case 'promotion':
      break;
    default:
      return assertNever(type);
  }
  return { query: asProducts(listings.getAbsolutelyEmptyListingQuery()) };
};

/** The queries for the listings that a show sells, newest first. */
export const useClientListingQuery = (show: CurrentShow) => {
  const { listingFirestoreHelper } = useServiceFactory();
  const { identifier, seller } = showInfo(show);
  const sellerId = seller?.id;
  return useMemo(
    () => sourceOf(show.type, identifier, sellerId, listingFirestoreHelper),
    [show.type, identifier, sellerId, listingFirestoreHelper],
  );
};

import { map, type Observable, of, switchMap } from 'rxjs';
import type { Listing } from '@/domain/listing/Listing';
import { CurrentShow, type CurrentShowOf } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { type QueryModifier, snapshotToDataWithId } from '@/services/cloud';
import type { ListingFirestoreHelper, ListingQuery } from '@/services/listings/ListingFirestoreHelper';

export interface RecommendedListing {
  listing: Listing;
  /** The live show that sells the listing; missing if only the store sells it. */
  liveShow?: CurrentShowOf<'liveShow'>;
}
interface Services {
  listingFirestoreHelper: Pick<ListingFirestoreHelper, 'getLiveStreamListings' | 'getStorePublicListings'>;
}

const fiveOf: QueryModifier = (query) => query.limit(5);

const recommend = (query: ListingQuery, liveShow?: CurrentShowOf<'liveShow'>) =>
  query(fiveOf).pipe(
    map(({ docs }): RecommendedListing[] =>
      docs.map((snapshot) => ({ listing: snapshotToDataWithId(snapshot), liveShow })),
    ),
  );

/** The newest products of the seller's live show; if there are none, those of the store. */
export const getRecommendedListingsProp = (
  sellerId: string,
  liveStream: LiveStream | undefined,
  { listingFirestoreHelper: listings }: Services,
): Observable<RecommendedListing[]> => {
  const inShow$ = liveStream
    ? recommend(listings.getLiveStreamListings(liveStream.id), CurrentShow.LiveShow.create(liveStream))
    : of([]);
  return inShow$.pipe(
    switchMap((inShow) =>
      inShow.length ? of(inShow) : recommend(listings.getStorePublicListings(sellerId)),
    ),
  );
};

import { distinctUntilChanged, map, type Observable, of, shareReplay, switchMap } from 'rxjs';
import type { LiveStreamListingApi } from '@/api/resources/LiveStreamListingApi';
import type { StoreListingApi } from '@/api/resources/StoreListingApi';
import type { StorePublicListingApi } from '@/api/resources/StorePublicListingApi';
import { ListingStatus } from '@/domain/enums/listings';
import { type EntityRef, entityRefSelect } from '@/domain/listing/EntityRef';
import type { Listing, NewListing } from '@/domain/listing/Listing';
import {
  isAboveEdit,
  liveStreamListingRequest,
  type Stock,
  stockSeen,
  storeListingToApiServerStoreListingRequest,
} from '@/domain/listing/listingRequests';
import { withLatestPrices } from '@/domain/listing/withLatestPrices';
import { untilEmitted } from '@/services/async/untilEmitted';
import {
  type CollectionRef,
  createObservableQuery,
  type DocumentRef,
  type DocumentSnapshot,
  docDataWithId,
  docQuery,
  type ObservableQuery,
  type ObservableQueryResult,
  type Query,
  snapshotToDataWithId,
} from '@/services/cloud';
import { addOnce } from '@/services/rest/addOnce';
import { isRefusal } from '@/services/rest/isRefusal';
import { skipForUnauthenticatedUsers } from '@/services/session/skipForUnauthenticatedUsers';
import { liveStreamDoc, storeDoc, upcomingShowDoc } from '@/services/shows/showDocuments';
import { storePublicListingQuery } from './storePublicListingQuery';

export type ListingSnapshot = DocumentSnapshot<Listing>;
/**
 * Pages of listings, updated in real time. `docs` leaves out archived listings, which still count towards the page
 * size.
 */
export type ListingQuery = ObservableQuery<ObservableQueryResult<ListingSnapshot[], Listing>>;

type Narrow = (listings: ListingSnapshot[]) => ListingSnapshot[];

const newestFirst = (listings: CollectionRef<Listing>) => listings.orderBy('createdAt', 'desc');
const lastChangedFirst = (listings: CollectionRef<Listing>) => listings.orderBy('updatedAt', 'desc');

interface UnconfirmedEdit {
  /** The stock that the seller saw. `wanted` is the stock that the edit requested. */
  seen: Stock;
  wanted: Stock;
  /** The listing as it was stored before. */
  before: Listing | null;
}

/**
 * Whether an edit without a response was stored. A new `updatedAt` can also come from another window or, in some
 * deployments, from a sale, so the stock decides. In doubt the edit counts as stored, so that nobody pays for pieces
 * that don't exist.
 */
const isStored = ({ seen, wanted, before }: UnconfirmedEdit, now: Listing | null) =>
  before?.updatedAt?.toMillis() !== now?.updatedAt?.toMillis() &&
  !(before && now && isAboveEdit(now, before, seen, wanted));

/**
 * Listings of inventories, storefronts and shows. Most reads are updated in real time; all changes go through the API.
 */
export class ListingFirestoreHelper {
  /** Edits without a response, by the listing object that the seller began to edit. */
  private readonly unconfirmedEdits = new WeakMap<Stock, UnconfirmedEdit>();
  /** New listings as they were last sent, by their `addOnce` key. */
  private readonly sent = new Map<string, NewListing>();

  constructor(
    private readonly liveStreamListings: LiveStreamListingApi,
    private readonly storePublicListings: StorePublicListingApi,
    private readonly storeListings: StoreListingApi,
  ) {}

  /** The listings in the signed-in seller's storefront. */
  readonly currentAccountStoreReelQuery: Observable<ListingSnapshot[]> = skipForUnauthenticatedUsers(
    (uid) => this.getStorePublicListings(uid)().pipe(map(({ docs }) => docs)),
    [],
  ).pipe(shareReplay({ bufferSize: 1, refCount: true }));

  isListingSnapshotStillAvailable(snapshot: ListingSnapshot) {
    return snapshot.exists && snapshot.get('status') !== ListingStatus.Archived;
  }
  createObservableQuery(query: Query<Listing>, narrow: Narrow = (all) => all): ListingQuery {
    return createObservableQuery(
      query,
      map(({ docs }) => narrow(docs.filter(this.isListingSnapshotStillAvailable))),
    );
  }
  private available(ref: DocumentRef<Listing>) {
    return docQuery(ref).pipe(
      map((snapshot) => (this.isListingSnapshotStillAvailable(snapshot) ? snapshot : null)),
    );
  }

  private async readNow(ref: DocumentRef<Listing>) {
    const stored = await ref.get({ source: 'server' });
    return stored.exists ? snapshotToDataWithId(stored) : null;
  }
  /**
   * `send` gets the listing with the latest prices, and the stock that the seller saw: the server subtracts what has been
   * sold since. If an earlier edit was stored although its response was lost, `send` gets the stock that the earlier edit
   * requested.
   */
  private async edit(
    ref: DocumentRef<Listing>,
    current: NewListing,
    wanted: NewListing,
    send: (listing: NewListing, seen: Stock) => Promise<unknown>,
  ) {
    const before = await this.readNow(ref);
    const earlier = this.unconfirmedEdits.get(current);
    // After an earlier edit, the latest prices may be the seller's own, which they have changed back since.
    const listing = before && !earlier ? withLatestPrices(wanted, current, before) : wanted;
    const known = earlier && (isStored(earlier, before) ? earlier.wanted : earlier.seen);
    const seen = known ?? current;
    try {
      await send(listing, seen);
      this.unconfirmedEdits.delete(current);
      return before;
    } catch (failure) {
      this.unconfirmedEdits.set(current, { seen, wanted: isRefusal(failure) ? seen : wanted, before });
      throw failure;
    }
  }

  /** Adds a listing once. If an earlier attempt has added it, `update` gets its id and the listing as sent then. */
  private create<Made>(
    place: string,
    listings: CollectionRef<Listing>,
    listing: NewListing,
    send: () => Promise<Made>,
    update: (id: string, sent: NewListing) => Promise<unknown>,
  ) {
    const key = `${place}/${listing.name}`;
    return addOnce(
      key,
      listings.where('name', '==', listing.name),
      () => {
        this.sent.set(key, listing);
        return send();
      },
      (earlier) => update(earlier.id, this.sent.get(key) ?? listing),
    );
  }

  // The inventory

  getStoreListingsRawQuery(storeId: string) {
    return storeDoc(storeId).collection<Listing>('listings');
  }
  getStoreListingRawQuery(storeId: string, listingId: string) {
    return this.getStoreListingsRawQuery(storeId).doc(listingId);
  }
  getStoreListings(storeId: string, narrow?: Narrow) {
    return this.createObservableQuery(newestFirst(this.getStoreListingsRawQuery(storeId)), narrow);
  }
  getStoreListingsUpdateQuery(storeId: string, narrow?: Narrow) {
    return this.createObservableQuery(lastChangedFirst(this.getStoreListingsRawQuery(storeId)), narrow);
  }
  /** Reads from the server, and returns archived listings too. */
  getStoreListing(storeId: string, listingId: string) {
    return this.readNow(this.getStoreListingRawQuery(storeId, listingId));
  }
  async createStoreListing(storeId: string, listing: NewListing) {
    const { made } = await this.create(
      `stores/${storeId}`,
      this.getStoreListingsRawQuery(storeId),
      listing,
      () =>
        this.storeListings.storeListingApiControllerCreateStoreListing({
          storeId,
          createStoreListingRequest: storeListingToApiServerStoreListingRequest(listing),
        }),
      (id, sent) => this.updateStoreListing(storeId, id, listing, sent),
    );
    return { id: made.id };
  }
  /** `current` is the listing as it was when the seller began to edit it. */
  async updateStoreListing(storeId: string, listingId: string, listing: NewListing, current: NewListing) {
    await this.edit(this.getStoreListingRawQuery(storeId, listingId), current, listing, (edited, seen) =>
      this.storeListings.storeListingApiControllerEditStoreListing({
        storeId,
        listingId,
        editStoreListingRequest: {
          ...storeListingToApiServerStoreListingRequest(edited),
          ...stockSeen(seen),
        },
      }),
    );
  }
  deleteStoreListing(storeId: string, listingId: string) {
    return this.storeListings.storeListingApiControllerDeleteStoreListing({ storeId, listingId });
  }

  // The storefront

  getStorePublicListingsRawQuery(storeId: string) {
    return storeDoc(storeId).collection<Listing>('publicListings');
  }
  getStorePublicListings(storeId: string) {
    return this.createObservableQuery(newestFirst(this.getStorePublicListingsRawQuery(storeId)));
  }
  getStorePublicListingsUpdateQuery(storeId: string) {
    return this.createObservableQuery(lastChangedFirst(this.getStorePublicListingsRawQuery(storeId)));
  }
  getStorePublicListingRef(storeId: string, listingId: string) {
    return storePublicListingQuery(storeId, listingId);
  }
  getStorePublicListing(storeId: string, listingId: string) {
    return this.available(this.getStorePublicListingRef(storeId, listingId));
  }
  addStorePublicListingFromStoreListings(storeId: string, listingIds: string[]) {
    return this.storePublicListings.storePublicListingApiControllerBatchAddStorePublicListing({
      storeId,
      batchAddStorePublicListingRequest: { listingIds },
    });
  }
  deleteStorePublicListings(storeId: string, listingIds: string[]) {
    return this.storePublicListings.storePublicListingApiControllerBatchDeleteStorePublicListing({
      storeId,
      batchDeleteStorePublicListingRequest: { listingIds },
    });
  }

  // A live show

  getLiveStreamListingsRawQuery(liveStreamId: string) {
    return liveStreamDoc(liveStreamId).collection<Listing>('listings');
  }
  getLiveStreamListings(liveStreamId: string) {
    return this.createObservableQuery(newestFirst(this.getLiveStreamListingsRawQuery(liveStreamId)));
  }
  getLiveStreamListingsUpdateQuery(liveStreamId: string) {
    return this.createObservableQuery(lastChangedFirst(this.getLiveStreamListingsRawQuery(liveStreamId)));
  }
  getLiveStreamListing(liveStreamId: string, listingId: string) {
    return this.available(this.getLiveStreamListingsRawQuery(liveStreamId).doc(listingId));
  }
  async addLiveStreamListingFromInventoryListings(liveStreamId: string, listingIds: string[]) {
    await this.liveStreamListings.livestreamListingApiControllerAddListingsInBatch({
      liveStreamId,
      addListingsToLiveStreamInBatchDto: { listingIds },
    });
  }
  /** `sellerId` isn't sent: the server knows the seller from the sign-in. */
  async createLiveStreamListing(liveStreamId: string, sellerId: string, listing: NewListing) {
    await this.create(
      `liveStreams/${liveStreamId}`,
      this.getLiveStreamListingsRawQuery(liveStreamId),
      listing,
      () =>
        this.liveStreamListings.livestreamListingApiControllerCreateLiveStreamListingBySeller({
          liveStreamId,
          createLiveStreamListingRequest: liveStreamListingRequest(listing),
        }),
      (id, sent) => this.updateLiveStreamListing(liveStreamId, sellerId, id, listing, sent),
    );
  }
  async updateLiveStreamListing(
    liveStreamId: string,
    _sellerId: string,
    listingId: string,
    listing: NewListing,
    current: NewListing,
  ) {
    const ref = this.getLiveStreamListingsRawQuery(liveStreamId).doc(listingId);
    const before = await this.edit(ref, current, listing, (edited, seen) =>
      this.liveStreamListings.livestreamListingApiControllerEditStoreListing({
        liveStreamId,
        listingId,
        editLiveStreamListingRequest: { ...liveStreamListingRequest(edited), ...stockSeen(seen) },
      }),
    );
    // Wait until the show's lists have the change: if the editor is opened again, it starts with the listing from a
    // list.
    await untilEmitted(
      docDataWithId(ref),
      ({ updatedAt }) => updatedAt?.toMillis() !== before?.updatedAt?.toMillis(),
    );
  }
  deleteLiveStreamListing(liveStreamId: string, listingId: string) {
    return this.liveStreamListings.livestreamListingApiControllerDeleteLiveStreamListing({
      liveStreamId,
      listingId,
    });
  }

  /** The listing at the place where it is sold. An upcoming show sells from its seller's storefront. */
  getListing(ref: EntityRef, listingId: string): Observable<Listing | null> {
    const snapshot$ = entityRefSelect<Observable<ListingSnapshot | null>>(ref, {
      liveShow: ({ liveStreamId }) => this.getLiveStreamListing(liveStreamId, listingId),
      upcomingShow: ({ upcomingShowId }) =>
        docDataWithId(upcomingShowDoc(upcomingShowId)).pipe(
          map(({ userId }) => userId),
          distinctUntilChanged(),
          switchMap((sellerId) => (sellerId ? this.getStorePublicListing(sellerId, listingId) : of(null))),
        ),
      seller: ({ sellerId }) => this.getStorePublicListing(sellerId, listingId),
    });
    return (snapshot$ ?? of(null)).pipe(map((snapshot) => snapshot && snapshotToDataWithId(snapshot)));
  }

  /** A query without results, for shows that sell nothing. */
  getAbsolutelyEmptyListingQuery() {
    return this.getStorePublicListings('a random and should never exist id');
  }
}

import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import type { StoreListingItem } from '@/api/models/records';
import type { ProductRow, PublicListingRow } from '@/api/models/search';
import { getSynthesizedListingPrices } from '@/domain/listing/getSynthesizedListingPrices';
import { totalQuantity } from '@/domain/listing/listingStock';
import { compare } from '@/wire/values';
import { liveShows } from './discovery';
import { findWords } from './findWords';
import { pageOf } from './search';

interface ListingFilters {
  query?: string | null;
  status?: string | null;
  tags?: readonly string[] | null;
  sortBy?: string | null;
  order?: string | null;
}

/** The lowest price of a listing, to sort by: one with variants has no price of its own. */
const lowestPrice = (listing: StoreListingItem) => {
  const { discountPriceRange, priceRange } = getSynthesizedListingPrices(listing);
  return (discountPriceRange ?? priceRange)?.min;
};
const sortValues = new Map<string, (listing: StoreListingItem) => unknown>([
  ['price', lowestPrice],
  ['storeFrontName.keyword', ({ storeFrontName }) => storeFrontName],
]);

/** Filters and sorts listings, by default the newest first. */
const filterAndSort = <Row extends StoreListingItem>(listings: Row[], filters: ListingFilters): Row[] => {
  const { query, status = 'active', tags, sortBy, order = 'desc' } = filters;
  const hasWords = findWords(query);
  const key = sortBy ?? 'createdAt';
  const valueIn = sortValues.get(key) ?? ((listing: Row) => listing[key]);
  const way = order === 'asc' ? 1 : -1;
  return listings
    .filter((listing) => (listing.status ?? 'active') === status)
    .filter((listing) => !tags?.length || tags.some((tag) => listing.tags?.includes(tag)))
    .filter(({ name, description, storeFrontName, tags = [] }) =>
      hasWords(name, description, storeFrontName, ...tags),
    )
    .sort((a, b) => way * compare(valueIn(a) ?? null, valueIn(b) ?? null));
};
const listingsIn = (documents: Documents, collection: string): StoreListingItem[] =>
  documents.list(collection).map(({ id, data }) => ({ ...data, id }));

const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : []);

const publicListings = (documents: Documents, storeId: string): PublicListingRow[] => {
  const { name } = documents.get(`stores/${storeId}`) ?? {};
  const storeFrontName = typeof name === 'string' ? name : undefined;
  return listingsIn(documents, `stores/${storeId}/publicListings`).map((listing) => ({
    ...listing,
    storeFrontName,
    relations: { parentId: storeId },
  }));
};

export const listingSearchHandlers: Handlers = {
  searchApiControllerSearchMyStoreListings: ({ params, me, market: { documents } }) => {
    const { sellerId, isDropship } = params;
    if (!me) return refuse('UNAUTHENTICATED', 'Please sign in first.');
    if (me.uid !== sellerId) return refuse('PERMISSION_DENIED', 'Only the seller can search the inventory.');
    const found = filterAndSort(listingsIn(documents, `stores/${sellerId}/listings`), params);
    const isWanted = ({ dropshipDetails }: StoreListingItem) =>
      typeof isDropship !== 'boolean' || Boolean(dropshipDetails?.isDropship) === isDropship;
    return pageOf(found.filter(isWanted), params);
  },
  searchApiControllerSearchLiveStreamsListings: ({ params, market: { documents } }) =>
    pageOf(
      filterAndSort(listingsIn(documents, `liveStreams/${params.liveStreamId}/listings`), params),
      params,
    ),
  searchApiControllerSearchProducts: ({ params, me, market: { documents } }) => {
    const onAir = liveShows({ documents, me }).flatMap(({ liveStreamId, liveStream }): ProductRow[] =>
      listingsIn(documents, `liveStreams/${liveStreamId}/listings`).map((listing) => ({
        ...listing,
        listingId: listing.id,
        sellerId: liveStream.primary.userId,
        source: 'LiveStream',
        liveStreamId,
      })),
    );
    // List each product once: in the live show rather than in the store.
    const shown = new Set(onAir.map(({ id }) => id));
    const inStores = documents.list('stores').flatMap(({ id: sellerId }): ProductRow[] =>
      publicListings(documents, sellerId)
        .filter(({ id }) => !shown.has(id))
        .map((listing) => ({ ...listing, listingId: listing.id, sellerId, source: 'StoreFavorites' })),
    );
    const { query } = params;
    return pageOf([...filterAndSort(onAir, { query }), ...filterAndSort(inStores, { query })], params);
  },
  searchApiControllerSearchPublicListingsV2: ({ params, market: { documents } }) => {
    const { sellerIds, sellerTags, categoryId, minQuantity } = params;
    const storeIds = (sellerIds ?? documents.list('stores').map(({ id }) => id)).filter((id) => {
      const tags = listOf(documents.get(`stores/${id}`)?.tags);
      return !sellerTags?.length || sellerTags.some((tag) => tags.includes(tag));
    });
    const listings = storeIds
      .flatMap((id) => publicListings(documents, id))
      .filter(({ categoryIds }) => !categoryId || listOf(categoryIds).includes(categoryId))
      .filter((listing) => (totalQuantity(listing) ?? 0) >= (minQuantity ?? 0));
    return pageOf(filterAndSort(listings, params), params);
  },
};

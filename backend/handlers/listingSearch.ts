import type { Documents } from '@backend/market';
import { refuse } from '@backend/rest/refusal';
import type { Handlers } from '@backend/rest/router';
import type { StoreListingItem } from '@/api/models/records';
import { compare } from '@/services/cloud/local/values';
import { pageOf } from './search';

interface ListingFilters {
  query?: string | null;
  status?: string | null;
  tags?: readonly string[] | null;
  sortBy?: string | null;
  order?: string | null;
}

/** A listing is found by whole words and their beginnings, all of them, in whatever it says of itself. */
const finds = (query: string | null | undefined) => {
  const wanted = query?.toLowerCase().match(/[\p{L}\p{N}]+/gu) ?? [];
  return ({ name = '', description = '', tags = [] }: Partial<StoreListingItem>) => {
    const words =
      [name, description, ...tags]
        .join(' ')
        .toLowerCase()
        .match(/[\p{L}\p{N}]+/gu) ?? [];
    return wanted.every((start) => words.some((word) => word.startsWith(start)));
  };
};

/** The newest first, unless another order is asked for. */
const searchListings = (documents: Documents, collections: string[], filters: ListingFilters) => {
  const { query, status = 'active', tags, sortBy = 'createdAt', order = 'desc' } = filters;
  const isFound = finds(query);
  const rows = collections
    .flatMap((collection) => documents.list(collection))
    .map(({ id, data }): StoreListingItem => ({ ...data, id }))
    .filter((listing) => (listing.status ?? 'active') === status)
    .filter((listing) => !tags?.length || tags.some((tag) => listing.tags?.includes(tag)))
    .filter(isFound);
  const key = sortBy ?? 'createdAt';
  const way = order === 'asc' ? 1 : -1;
  return rows.sort((a, b) => way * compare(a[key] ?? null, b[key] ?? null));
};

export const listingSearchHandlers: Handlers = {
  searchApiControllerSearchMyStoreListings: ({ params, me, market: { documents } }) => {
    const { sellerId, isDropship } = params;
    if (!me) return refuse('UNAUTHENTICATED', 'Please sign in first.');
    if (me.uid !== sellerId) return refuse('PERMISSION_DENIED', 'Only the seller can search the inventory.');
    const found = searchListings(documents, [`stores/${sellerId}/listings`], params);
    const isWanted = ({ dropshipDetails }: StoreListingItem) =>
      typeof isDropship !== 'boolean' || Boolean(dropshipDetails?.isDropship) === isDropship;
    return pageOf(found.filter(isWanted), params);
  },
  searchApiControllerSearchLiveStreamsListings: ({ params, market: { documents } }) =>
    pageOf(searchListings(documents, [`liveStreams/${params.liveStreamId}/listings`], params), params),
  searchApiControllerSearchPublicListingsV2: ({ params, market: { documents } }) => {
    const sellerIds = params.sellerIds ?? documents.list('stores').map(({ id }) => id);
    const collections = sellerIds.map((id) => `stores/${id}/publicListings`);
    return pageOf(searchListings(documents, collections, params), params);
  },
};

import type { DiscoveryContentProviderOptions } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { bannerProductRowToAssociatedShow } from '@/services/converters/discoveryShows';
import { apiServerListingToListing, storeListingItemToListing } from '@/services/converters/listings';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import type { FeaturedProduct } from './FeaturedProduct';

export type FeaturedProductsFilter = Pick<
  DiscoveryContentProviderOptions,
  'eventId' | 'categoryRowId' | 'blockedUserIdSet'
>;

/** Fetches the whole list in one request: the products of an event's shows, or else the marketplace's own selection. */
export const fetchFeaturedProducts = async (
  { discoveryService }: ServiceFactory,
  { eventId, categoryRowId, blockedUserIdSet }: FeaturedProductsFilter,
): Promise<FeaturedProduct[]> => {
  if (eventId) {
    const { data } = await discoveryService.discoveryApiControllerShowBannerProducts({ eventId });
    return data.flatMap((row) => {
      const associatedShow = bannerProductRowToAssociatedShow(row);
      const listing = apiServerListingToListing({ id: row.listingId, ...row.listing });
      return associatedShow ? [{ listing, storeId: row.listing.storeId, associatedShow }] : [];
    });
  }
  const items = await discoveryService.discoveryApiControllerGetFeaturedListings({ categoryRowId });
  return items
    .filter(({ sellerId = '' }) => !blockedUserIdSet?.has(sellerId))
    .map((item) => ({ listing: storeListingItemToListing(item), storeId: item.sellerId }));
};

import type { ListingVariantItem, StoreListingItem } from '@/api/models/records';
import type { Listing, ListingVariant } from '@/domain/listing/Listing';
import { listWeightToApiServerListWeight } from '@/domain/listing/listingRequests';
import { timestampFromDate } from './timestampFromDate';

export const apiServerStoreListingVariantToListingVariant = (
  variant: ListingVariantItem,
): ListingVariant => ({
  ...variant,
  weight: variant.weight && listWeightToApiServerListWeight(variant.weight),
});

/** The fields of the second argument go over all others. */
export const storeListingItemToListing = (listing: StoreListingItem, more?: Partial<Listing>): Listing => ({
  ...listing,
  createdAt: timestampFromDate(listing.createdAt),
  variants: listing.variants?.map(apiServerStoreListingVariantToListingVariant),
  status: listing.status ?? undefined,
  originalInfo: listing.originalInfo ?? undefined,
  ...more,
});

// Every search sends its listings alike.
export const apiServerListingToListing = (listing: StoreListingItem) => storeListingItemToListing(listing);
export const apiServerMyStoreListingToListing = apiServerListingToListing;
export const apiServerProductSearchItemToListing = apiServerListingToListing;

/** A listing as its pages want it: to be bought, unless the caller says otherwise. */
export const rawListingToClientListing = (
  listing: Listing,
  more?: Pick<Listing, 'nonPurchasable'>,
): Listing => ({ ...listing, requireShipping: true, ...more });

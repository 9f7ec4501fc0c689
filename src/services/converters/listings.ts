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

/** `more` overrides the listing's own fields. */
export const storeListingItemToListing = (listing: StoreListingItem, more?: Partial<Listing>): Listing => ({
  ...listing,
  createdAt: timestampFromDate(listing.createdAt),
  variants: listing.variants?.map(apiServerStoreListingVariantToListingVariant),
  status: listing.status ?? undefined,
  originalInfo: listing.originalInfo ?? undefined,
  ...more,
});

// All these endpoints return listings in the same format.
export const apiServerListingToListing = (listing: StoreListingItem) => storeListingItemToListing(listing);
export const apiServerMyStoreListingToListing = apiServerListingToListing;
export const apiServerProductSearchItemToListing = apiServerListingToListing;

/** Prepares a listing for the pages that sell it: it requires shipping, and `more` can make it non-purchasable. */
export const rawListingToClientListing = (
  listing: Listing,
  more?: Pick<Listing, 'nonPurchasable'>,
): Listing => ({ ...listing, requireShipping: true, ...more });

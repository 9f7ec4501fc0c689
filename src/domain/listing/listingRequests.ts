import type { EditListingRequest, ListingRequest } from '@/api/models/listings';
import type { ListingVariantItem } from '@/api/models/records';
import type { Listing, ListingVariant, ListWeight, NewListing } from './Listing';

/** Nothing but the fields of the weight's own form. */
export const listWeightToApiServerListWeight = (weight: ListWeight): ListWeight =>
  weight.type === 'singleUnit'
    ? { type: weight.type, value: weight.value, unit: weight.unit }
    : { type: 'poundWithOunce', lbValue: weight.lbValue, ozValue: weight.ozValue };

export const listingVariantToApiServerStoreListingVariantRequest = (
  variant: ListingVariant,
): ListingVariantItem => ({
  ...variant,
  weight: variant.weight && listWeightToApiServerListWeight(variant.weight),
});
const variantsOf = ({ variants }: Pick<Listing, 'variants'>) =>
  variants?.map(listingVariantToApiServerStoreListingVariantRequest);

/** Null stands for what the seller has switched off: the request leaves it out. */
export const storeListingToApiServerStoreListingRequest = (listing: NewListing): ListingRequest => ({
  ...listing,
  shippingFee: listing.shippingFee ?? undefined,
  maximumPurchaseQuantity: listing.maximumPurchaseQuantity ?? undefined,
  variants: variantsOf(listing),
});

export type Stock = Pick<Listing, 'quantity' | 'variants'>;

/** Sent with an edit: the stock as its seller saw it, so that the server keeps what was sold meanwhile. */
export const stockSeen = (
  listing: Stock,
): Pick<EditListingRequest, 'currentQuantity' | 'currentVariants'> => ({
  currentQuantity: listing.quantity,
  currentVariants: variantsOf(listing),
});

export const liveStreamListingRequest = (listing: NewListing): ListingRequest => ({
  ...storeListingToApiServerStoreListingRequest(listing),
  weight: listing.weight && listWeightToApiServerListWeight(listing.weight),
});

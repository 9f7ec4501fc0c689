import type { Listing } from '@/domain/listing/Listing';

/** Returns the listing with the winning bid as its price, or as the price of the auctioned variant. */
export const augmentedListingForAuctionBidPrice = (
  listing: Listing,
  variantId: string | undefined,
  price: number,
): Listing => {
  const won = { price, discountPrice: undefined };
  if (!variantId) return { ...listing, ...won };
  return {
    ...listing,
    variants: listing.variants?.map((variant) =>
      variant.id === variantId ? { ...variant, ...won } : variant,
    ),
  };
};

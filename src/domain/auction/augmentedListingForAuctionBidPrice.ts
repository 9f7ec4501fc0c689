import type { Listing } from '@/domain/listing/Listing';

/** The listing, or the variant that was auctioned, at the winning bid. */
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

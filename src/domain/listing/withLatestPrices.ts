import type { ListingVariant, NewListing } from './Listing';

type Prices = Pick<ListingVariant, 'price' | 'discountPrice'>;

const latestPrices = (wanted: Prices, seen: Prices | undefined, latest: Prices | undefined) => {
  const isUntouched =
    wanted.price === seen?.price && (wanted.discountPrice ?? 0) === (seen?.discountPrice ?? 0);
  return isUntouched && latest && { price: latest.price, discountPrice: latest.discountPrice };
};

/**
 * Returns the `wanted` listing, but with the `latest` prices wherever the seller has left them as they had `seen` them:
 * another window may have corrected a price since.
 */
export const withLatestPrices = (wanted: NewListing, seen: NewListing, latest: NewListing): NewListing => {
  const variantOf = ({ variants }: NewListing, id: string) => variants?.find((variant) => variant.id === id);
  if (wanted.variants?.length)
    return {
      ...wanted,
      variants: wanted.variants.map((variant) => ({
        ...variant,
        ...latestPrices(variant, variantOf(seen, variant.id), variantOf(latest, variant.id)),
      })),
    };
  // The price of a listing with variants has no meaning.
  return latest.variants?.length ? wanted : { ...wanted, ...latestPrices(wanted, seen, latest) };
};

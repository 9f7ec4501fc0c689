import { getSynthesizedListingPrices } from './getSynthesizedListingPrices';
import type { Listing } from './Listing';

/** Returns the listing's own price if the variant is unknown or has none. */
export const getVariantCurrentPrice = (
  { price, discountPrice, variants }: Pick<Listing, 'price' | 'discountPrice' | 'variants'>,
  variantId?: string,
) => {
  const variant = (variants ?? []).filter(({ id }) => id === variantId).slice(0, 1);
  const { priceRange, discountPriceRange } = getSynthesizedListingPrices({
    price,
    discountPrice,
    variants: variant,
  });
  return (discountPriceRange ?? priceRange)?.min;
};

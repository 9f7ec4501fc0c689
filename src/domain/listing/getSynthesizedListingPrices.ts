/** The `price` of a listing whose variants carry the prices. */
export const kInvalidListingPrice = -1;

interface Price {
  price?: number | null;
  discountPrice?: number | null;
}
/** The prices of a listing; a `Listing` can be passed as it is. */
export interface ListingPrices extends Price {
  variants?: Price[] | null;
}
export interface PriceRange {
  min: number;
  max: number;
}
export interface SynthesizedListingPrices {
  priceRange?: PriceRange;
  /** Present only when a sale changes the lowest or the highest price. */
  discountPriceRange?: PriceRange;
}
/** Whose prices count if both the listing and its variants have some. By default, the variants'. */
export interface PricePreference {
  prefer?: 'listing' | 'variant';
}

const priceItemsFrom = (priced: Price[]) => {
  const priceItems: number[] = [];
  const discountPriceItems: number[] = [];
  for (const { price, discountPrice } of priced) {
    if (typeof price !== 'number' || !(price >= 0)) continue;
    const isOnSale = typeof discountPrice === 'number' && discountPrice >= 0 && discountPrice <= price;
    priceItems.push(price);
    discountPriceItems.push(isOnSale ? discountPrice : price);
  }
  return { priceItems, discountPriceItems };
};

export const priceItemsFromListingPrice = (listing: ListingPrices) => priceItemsFrom([listing]);
export const priceItemsFromVariants = ({ variants }: ListingPrices) => priceItemsFrom(variants ?? []);

const rangeOf = (prices: number[]): PriceRange | undefined =>
  prices.length ? { min: Math.min(...prices), max: Math.max(...prices) } : undefined;

const areRangesEqual = (a?: PriceRange, b?: PriceRange) => a?.min === b?.min && a?.max === b?.max;

export const getSynthesizedListingPrices = (
  listing: ListingPrices,
  { prefer }: PricePreference = {},
): SynthesizedListingPrices => {
  const own = priceItemsFromListingPrice(listing);
  const variants = priceItemsFromVariants(listing);
  const [first, second] = prefer === 'listing' ? [own, variants] : [variants, own];
  const { priceItems, discountPriceItems } = first.priceItems.length ? first : second;
  const priceRange = rangeOf(priceItems);
  const discountPriceRange = rangeOf(discountPriceItems);
  return {
    priceRange,
    discountPriceRange: areRangesEqual(priceRange, discountPriceRange) ? undefined : discountPriceRange,
  };
};

import type { SynthesizedListingPrices } from './getSynthesizedListingPrices';

export const hasValidListingPrice = ({ priceRange, discountPriceRange }: SynthesizedListingPrices) =>
  Boolean(discountPriceRange ?? priceRange);

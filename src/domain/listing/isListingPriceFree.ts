import type { SynthesizedListingPrices } from './getSynthesizedListingPrices';

export const isListingPriceFree = ({ priceRange, discountPriceRange }: SynthesizedListingPrices) =>
  discountPriceRange?.max === 0 || priceRange?.max === 0;

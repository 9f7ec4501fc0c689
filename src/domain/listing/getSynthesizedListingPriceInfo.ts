import {
  getSynthesizedListingPrices,
  type ListingPrices,
  type PricePreference,
  type PriceRange,
  type SynthesizedListingPrices,
} from './getSynthesizedListingPrices';
import { type PriceFormatOptions, priceFormatter } from './priceFormatter';

export interface ListingPriceInfoOptions extends PricePreference {
  /** What to display if the variants' prices differ. By default, the lowest. */
  displayValueAs?: 'min' | 'max' | 'range';
  formatPrice?: (amount: number | undefined, options?: PriceFormatOptions) => string;
  formatRangeText?: (low: string, high: string) => string;
  formatOptions?: PriceFormatOptions;
}
export interface ListingPriceInfo extends SynthesizedListingPrices {
  /** `originalPrice` is the struck-out price of a sale. */
  displayText: { price: string; originalPrice?: string };
}

export const kDefaultPriceTextFormatter = priceFormatter.format;
export const kDefaultRangeTextFormatter = (low: string, high: string) => `${low} - ${high}`;

export const getSynthesizedListingPriceInfo = (
  listing: ListingPrices,
  {
    prefer,
    displayValueAs = 'min',
    formatPrice = kDefaultPriceTextFormatter,
    formatRangeText = kDefaultRangeTextFormatter,
    formatOptions,
  }: ListingPriceInfoOptions = {},
): ListingPriceInfo => {
  const { priceRange, discountPriceRange } = getSynthesizedListingPrices(listing, { prefer });
  const textOf = (range: PriceRange | undefined) => {
    if (displayValueAs !== 'range') return formatPrice(range?.[displayValueAs], formatOptions);
    const [low, high] = [formatPrice(range?.min, formatOptions), formatPrice(range?.max, formatOptions)];
    return low === high ? low : formatRangeText(low, high);
  };
  // A sale on one variant doesn't necessarily lower the price that is displayed.
  const isLowered =
    displayValueAs === 'range' ||
    (priceRange && discountPriceRange && priceRange[displayValueAs] > discountPriceRange[displayValueAs]);

  return {
    priceRange,
    discountPriceRange,
    displayText: {
      price: textOf(discountPriceRange ?? priceRange),
      originalPrice: discountPriceRange && isLowered ? textOf(priceRange) : undefined,
    },
  };
};

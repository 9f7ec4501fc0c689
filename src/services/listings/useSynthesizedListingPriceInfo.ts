import { useMemo } from 'react';
import {
  getSynthesizedListingPriceInfo,
  type ListingPriceInfoOptions,
} from '@/domain/listing/getSynthesizedListingPriceInfo';
import type { ListingPrices } from '@/domain/listing/getSynthesizedListingPrices';

/** Works out the price texts anew only when a price or an option changes. */
export const useSynthesizedListingPriceInfo = (
  { price, discountPrice, variants }: ListingPrices,
  {
    prefer,
    displayValueAs,
    formatPrice,
    formatRangeText,
  }: Omit<ListingPriceInfoOptions, 'formatOptions'> = {},
) =>
  useMemo(
    () =>
      getSynthesizedListingPriceInfo(
        { price, discountPrice, variants },
        { prefer, displayValueAs, formatPrice, formatRangeText },
      ),
    [price, discountPrice, variants, prefer, displayValueAs, formatPrice, formatRangeText],
  );

import { useMemo } from 'react';
import {
  getSynthesizedListingPriceInfo,
  type ListingPriceInfoOptions,
} from '@/domain/listing/getSynthesizedListingPriceInfo';
import type { ListingPrices } from '@/domain/listing/getSynthesizedListingPrices';

/** The price texts of a listing, recomputed only when a price, the variants or an option changes. */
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

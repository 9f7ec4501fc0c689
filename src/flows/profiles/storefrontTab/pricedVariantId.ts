import { kInvalidListingPrice } from '@/domain/listing/getSynthesizedListingPrices';
import type { Listing } from '@/domain/listing/Listing';

const isPrice = (price: number | null | undefined) =>
  typeof price === 'number' && price !== kInvalidListingPrice;

/** The variant to ask the price of, where the listing has none of its own. */
export const pricedVariantId = ({ price, variants = [] }: Pick<Listing, 'price' | 'variants'>) =>
  isPrice(price)
    ? undefined
    : variants.find(
        (variant) => !variant.hidden && (isPrice(variant.discountPrice) || isPrice(variant.price)),
      )?.id;

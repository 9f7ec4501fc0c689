import { kInvalidListingPrice } from '@/domain/listing/getSynthesizedListingPrices';
import type { Listing } from '@/domain/listing/Listing';

const isPrice = (price: number | null | undefined) =>
  typeof price === 'number' && price !== kInvalidListingPrice;

/** The first variant with a price, if the listing has no price of its own. */
export const pricedVariantId = ({ price, variants }: Pick<Listing, 'price' | 'variants'>) =>
  isPrice(price)
    ? undefined
    : variants?.find(
        (variant) => !variant.hidden && (isPrice(variant.discountPrice) || isPrice(variant.price)),
      )?.id;

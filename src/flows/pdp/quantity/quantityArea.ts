import type { Listing } from '@/domain/listing/Listing';
import { maxAvailableQuantity } from '@/domain/listing/listingStock';
import { visibleVariants } from '@/flows/pdp/variants/visibleVariants';

type QuantityArea =
  | { type: 'notForSale' | 'soldOut' }
  /** A variant comes first. */
  | { type: 'nothingSelected' }
  | { type: 'choice'; max: number };

/** What stands where the buyer says how many. */
export const quantityArea = (listing: Listing, selectedVariantId: string | undefined): QuantityArea => {
  if (listing.nonPurchasable) return { type: 'notForSale' };
  const stock = maxAvailableQuantity(listing, selectedVariantId);
  if (stock === 0) return { type: 'soldOut' };
  const variants = visibleVariants(listing);
  if (variants.length && !variants.some(({ id }) => id === selectedVariantId))
    return { type: 'nothingSelected' };
  const { maximumPurchaseQuantity: limit } = listing;
  return {
    type: 'choice',
    max: Math.min(stock ?? Number.POSITIVE_INFINITY, limit ?? Number.POSITIVE_INFINITY),
  };
};

import type { Listing } from '@/domain/listing/Listing';
import { maxAvailableQuantity } from '@/domain/listing/listingStock';
import { visibleVariants } from '@/domain/listing/visibleVariants';

type QuantityArea =
  | { type: 'notForSale' | 'soldOut' }
  /** The buyer has to select a variant first. */
  | { type: 'nothingSelected' }
  | { type: 'choice'; max: number };

/** What to show where the buyer chooses the quantity. */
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

import type { Listing } from './Listing';
import { visibleVariants } from './visibleVariants';

type Stock = Pick<Listing, 'quantity' | 'variants'>;

/** The most units that a buyer can order: of the given variant, or else of the one with the largest stock. */
export const maxAvailableQuantity = (listing: Stock, variantId?: string) => {
  const variants = visibleVariants(listing);
  if (!variants.length) return listing.quantity ?? undefined;
  if (variantId) return variants.find(({ id }) => id === variantId)?.quantity ?? 0;
  return Math.max(...variants.map(({ quantity = 0 }) => quantity));
};

export const totalQuantity = (listing: Stock) => {
  const variants = visibleVariants(listing);
  if (!variants.length) return listing.quantity ?? undefined;
  return variants.reduce((sum, { quantity = 0 }) => sum + quantity, 0);
};

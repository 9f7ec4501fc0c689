import type { Listing } from '@/domain/listing/Listing';

export const MOST_PRODUCTS = 5;

export const isSelected = (selection: Listing[], { id }: Listing) =>
  selection.some((chosen) => chosen.id === id);

/** Removes a selected product, or adds a new one at the end. Beyond `limit`, the oldest ones drop out. */
export const toggle = (selection: Listing[], listing: Listing, limit: number) =>
  isSelected(selection, listing)
    ? selection.filter(({ id }) => id !== listing.id)
    : [...selection, listing].slice(-limit);

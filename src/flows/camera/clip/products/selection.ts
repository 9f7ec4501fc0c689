import type { Listing } from '@/domain/listing/Listing';

export const MOST_PRODUCTS = 5;

export const isSelected = (selection: Listing[], { id }: Listing) =>
  selection.some((chosen) => chosen.id === id);

/** Takes a chosen product out. Another one goes to the end, and only the newest `limit` stay. */
export const toggle = (selection: Listing[], listing: Listing, limit: number) =>
  isSelected(selection, listing)
    ? selection.filter(({ id }) => id !== listing.id)
    : [...selection, listing].slice(-limit);

import type { Listing } from '@/domain/listing/Listing';

/** Listings that the seller has saved since the page was opened, by id; null for a deleted one. */
export type Edits = ReadonlyMap<string, Listing | null>;

/** Applies the seller's own changes to the listings found. New listings come first. */
export const withEdits = (found: Listing[], created: Listing[], edits: Edits): Listing[] => {
  const ids = new Set(found.map(({ id }) => id));
  return [...created.filter(({ id }) => !ids.has(id)), ...found].flatMap((listing) => {
    const edited = edits.get(listing.id);
    return edited === null ? [] : [edited ?? listing];
  });
};

import type { Listing } from '@/domain/listing/Listing';

/** What the seller has saved since the page was opened: null for a listing that is gone. */
export type Edits = ReadonlyMap<string, Listing | null>;

/** The listings found, as they are since the seller has changed them. New ones stand first. */
export const withEdits = (found: Listing[], created: Listing[], edits: Edits): Listing[] => {
  const ids = new Set(found.map(({ id }) => id));
  return [...created.filter(({ id }) => !ids.has(id)), ...found].flatMap((listing) => {
    const edited = edits.get(listing.id);
    return edited === null ? [] : [edited ?? listing];
  });
};

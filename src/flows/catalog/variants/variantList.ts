import type { ListingVariant } from '@/domain/listing/Listing';

type Variants = readonly ListingVariant[];

/** Whether a variant other than `id` already has this name. */
export const hasDuplicate = (list: Variants, id: string | undefined, name: string) =>
  list.some((other) => other.name?.trim() === name.trim() && (!id || other.id !== id));

/**
 * Merges the edited fields into the variant at `place`, keeping fields that the form doesn't have. Without a `place`,
 * adds a new variant.
 */
export const withVariantAt = (list: Variants, place: number | undefined, variant: ListingVariant) => {
  const stored = place === undefined ? undefined : list[place];
  return stored
    ? list.map((other) => (other === stored ? { ...stored, ...variant } : other))
    : [...list, variant];
};

export const withoutVariant = (list: Variants, id: string | undefined) =>
  list.filter((variant) => variant.id !== id);

export const movedUp = (list: Variants, place: number) => {
  const [above, variant] = list.slice(Math.max(place - 1, 0), place + 1);
  if (!place || !above || !variant) return [...list];
  return [...list.slice(0, place - 1), variant, above, ...list.slice(place + 1)];
};

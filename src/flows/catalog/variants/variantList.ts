import type { ListingVariant } from '@/domain/listing/Listing';

type Variants = readonly ListingVariant[];

/** Whether another variant than the one with this id has the name. */
export const hasDuplicate = (list: Variants, id: string | undefined, name: string) =>
  list.some((other) => other.name?.trim() === name.trim() && (!id || other.id !== id));

/** Lays the edited fields over the variant at this place; what the form doesn't know stays. Without a place it is a new one. */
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

import { isDeepEqual } from '@/domain/basics/isDeepEqual';
import type { ListingVariant, NewListing } from './Listing';

const isEmpty = (value: unknown) => value !== 0 && (!value || isDeepEqual(value, []));

/** The editor writes null, false, '' or [] into missing fields. Only for `taxCode`, null has a meaning. */
const isUnchanged = (field: PropertyKey, wanted: unknown, seen: unknown) =>
  isDeepEqual(wanted, seen) || (field !== 'taxCode' && isEmpty(wanted) && isEmpty(seen));

const mergeFields = <Data extends NewListing | ListingVariant>(
  wanted: Data,
  seen: Data,
  latest: Data,
): Data => {
  const fields = Object.keys({ ...wanted, ...latest }) as (keyof Data)[];
  const unchanged = fields.filter((field) => isUnchanged(field, wanted[field], seen[field]));
  const merged = { ...wanted, ...Object.fromEntries(unchanged.map((field) => [field, latest[field]])) };
  return { ...merged, quantity: wanted.quantity };
};

const variantOf = ({ variants }: NewListing, id: string) => variants?.find((variant) => variant.id === id);

/**
 * Returns the `wanted` listing, but with the `latest` value of each field that the seller has left as they had `seen`
 * it: another window may have changed the field since. Quantities stay, because the server corrects them.
 */
export const withLatestValues = (wanted: NewListing, seen: NewListing, latest: NewListing): NewListing => {
  const variants = (wanted.variants ?? []).flatMap((variant) => {
    const before = variantOf(seen, variant.id);
    const now = variantOf(latest, variant.id);
    if (!before) return [variant];
    return now ? [mergeFields(variant, before, now)] : [];
  });
  const added = (latest.variants ?? []).filter(({ id }) => !variantOf(seen, id) && !variantOf(wanted, id));
  const all = [...variants, ...added];
  return { ...mergeFields(wanted, seen, latest), variants: all.length ? all : undefined };
};

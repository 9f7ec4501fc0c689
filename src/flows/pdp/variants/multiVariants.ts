import type { Listing, ListingVariant } from '@/domain/listing/Listing';
import { visibleVariants } from './visibleVariants';

/** Stands for the name of those variants that have no attributes. */
export const kDefaultVariantAttr = '__name__';
/** What a variant has where it lacks an attribute, and what a choice becomes when it is taken back. */
export const kVariantAttrEmptyValue = '';

/** The chosen value of each attribute. */
export type VariantSelection = Readonly<Record<string, string | undefined>>;

export interface VariantChoice {
  value: string;
  selected: boolean;
  /** The stock of all that match. */
  quantity: number;
  /** The variants that have this value and go with everything else that is chosen. */
  matches: ListingVariant[];
}
export interface VariantCategory {
  attr: string;
  /** As the buyer reads it; may be empty. */
  name: string;
  variants: ListingVariant[];
  items: VariantChoice[];
}
interface Group {
  attr: string;
  variants: ReadonlySet<ListingVariant>;
}

/** More than any range of colours. A seller may send any number, and each costs everybody who opens the product. */
const MOST_VALUES = 1000;

export const attrValueOfVariant = ({ name, skuAttributes }: ListingVariant, attr: string) =>
  (attr === kDefaultVariantAttr ? name : skuAttributes?.[attr]) ?? kVariantAttrEmptyValue;

const groupsOf = (listing: Listing): Group[] => {
  const variants = visibleVariants(listing);
  const groups = Object.keys(listing.skuAttributes ?? {})
    .map((attr) => ({
      attr,
      variants: new Set(variants.filter((variant) => attrValueOfVariant(variant, attr))),
    }))
    .filter((group) => group.variants.size);
  const plain = variants.filter((variant) => !groups.some((group) => group.variants.has(variant)));
  return plain.length ? [{ attr: kDefaultVariantAttr, variants: new Set(plain) }, ...groups] : groups;
};

/** A variant with attributes is not chosen by its name, although it has one. */
const valueIn = ({ attr, variants }: Group, variant: ListingVariant) =>
  variants.has(variant) ? attrValueOfVariant(variant, attr) : kVariantAttrEmptyValue;

/** What the buyer chooses among, in the order of the listing's attributes. */
export const buildMultiVariantsCategories = (
  listing: Listing,
  selection: VariantSelection,
): VariantCategory[] => {
  const groups = groupsOf(listing);
  return groups.map((group) => {
    const { attr } = group;
    const variants = [...group.variants];
    const others = groups.filter((other) => other !== group && selection[other.attr]);
    const fitting = variants.filter((variant) =>
      others.every((other) => valueIn(other, variant) === selection[other.attr]),
    );
    const values = new Set(variants.map((variant) => valueIn(group, variant)).filter(Boolean));
    const matching = new Map(
      [...values].slice(0, MOST_VALUES).map((value) => [value, [] as ListingVariant[]]),
    );
    for (const variant of fitting) matching.get(valueIn(group, variant))?.push(variant);
    return {
      attr,
      name: listing.skuAttributes?.[attr] ?? '',
      variants,
      items: Array.from(matching, ([value, matches]) => ({
        value,
        selected: selection[attr] === value,
        quantity: matches.reduce((sum, { quantity = 0 }) => sum + quantity, 0),
        matches,
      })),
    };
  });
};

/** One category with one value in it: a question with a single answer. */
export const isSingleChoice = ([first, second]: VariantCategory[]) => !second && first?.items.length === 1;

/** The variant that the choices name; nothing while they fit none or several. */
export const selectedVariantOf = (listing: Listing, selection: VariantSelection) => {
  const groups = groupsOf(listing);
  const [only, another] = visibleVariants(listing).filter((variant) =>
    groups.every((group) => valueIn(group, variant) === (selection[group.attr] ?? kVariantAttrEmptyValue)),
  );
  return another ? undefined : only;
};

/** What is chosen before the buyer chooses: a single variant needs no question. */
export const initialSelectionOf = (listing: Listing): VariantSelection => {
  const [only, another] = visibleVariants(listing);
  if (!only || another) return {};
  return Object.fromEntries(groupsOf(listing).map((group) => [group.attr, valueIn(group, only)]));
};

/** A second press on a value takes the choice back. */
export const toggled = (selection: VariantSelection, attr: string, value: string): VariantSelection => ({
  ...selection,
  [attr]: selection[attr] === value ? kVariantAttrEmptyValue : value,
});

export const getListingInitialSelectedVariantId = (listing: Listing) => {
  const [only, another] = visibleVariants(listing);
  return another ? undefined : only?.id;
};

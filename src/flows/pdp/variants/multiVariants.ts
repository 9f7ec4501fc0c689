import type { Listing, ListingVariant } from '@/domain/listing/Listing';
import { visibleVariants } from '@/domain/listing/visibleVariants';

/** The key for variants without attributes, which are chosen by their name. */
export const kDefaultVariantAttr = '__name__';
/** The value of an attribute that a variant lacks, and of an attribute whose choice was taken back. */
export const kVariantAttrEmptyValue = '';

/** The chosen value of each attribute. */
export type VariantSelection = Readonly<Record<string, string | undefined>>;

export interface VariantChoice {
  value: string;
  selected: boolean;
  /** The total stock of `matches`. */
  quantity: number;
  /** The variants that have this value, and match the selection in all other categories. */
  matches: ListingVariant[];
}
export interface VariantCategory {
  attr: string;
  /** The name that the buyer sees. May be empty. */
  name: string;
  variants: ListingVariant[];
  items: VariantChoice[];
}
interface Group {
  attr: string;
  variants: ReadonlySet<ListingVariant>;
}

/** Upper limit: sellers can add any number of values, and each one slows down the page for every viewer. */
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

/** In the `__name__` group, a variant with attributes has no value, although it has a name. */
const valueIn = ({ attr, variants }: Group, variant: ListingVariant) =>
  variants.has(variant) ? attrValueOfVariant(variant, attr) : kVariantAttrEmptyValue;

/** Returns the categories with the values to choose from, in the order of the listing's attributes. */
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

/** Whether there is only one category, with only one value to choose. */
export const isSingleChoice = ([first, second]: VariantCategory[]) => !second && first?.items.length === 1;

/** The variant that matches the selection; undefined while none or several do. */
export const selectedVariantOf = (listing: Listing, selection: VariantSelection) => {
  const groups = groupsOf(listing);
  const [only, another] = visibleVariants(listing).filter((variant) =>
    groups.every((group) => valueIn(group, variant) === (selection[group.attr] ?? kVariantAttrEmptyValue)),
  );
  return another ? undefined : only;
};

/** The selection to begin with: if there is a single variant, it is selected already. */
export const initialSelectionOf = (listing: Listing): VariantSelection => {
  const [only, another] = visibleVariants(listing);
  if (!only || another) return {};
  return Object.fromEntries(groupsOf(listing).map((group) => [group.attr, valueIn(group, only)]));
};

const hasStock = (listing: Listing, selection: VariantSelection) =>
  buildMultiVariantsCategories(listing, selection).some(({ items }) =>
    items.some(({ quantity }) => quantity > 0),
  );

/**
 * Clears the selection if its variant was removed or sold out, and every value is disabled because of it, although
 * other variants are in stock.
 */
export const withoutDeadEnd = (listing: Listing, selection: VariantSelection): VariantSelection =>
  hasStock(listing, selection) || !hasStock(listing, {}) ? selection : {};

/** Selects a value, or clears the selection if it is selected already. */
export const toggled = (selection: VariantSelection, attr: string, value: string): VariantSelection => ({
  ...selection,
  [attr]: selection[attr] === value ? kVariantAttrEmptyValue : value,
});

export const getListingInitialSelectedVariantId = (listing: Listing) => {
  const [only, another] = visibleVariants(listing);
  return another ? undefined : only?.id;
};

import type { EditListingRequest, ListingRequest } from '@/api/models/listings';
import type { ListingVariantItem } from '@/api/models/records';
import type { Listing, ListingVariant, ListWeight, NewListing } from './Listing';

/** Leaves out fields that are null: the server refuses most of them, but other clients store them in listings. */
const withoutNulls = <Data extends object>(data: Data) =>
  Object.fromEntries(Object.entries(data).filter(([, value]) => value !== null)) as {
    [Name in keyof Data]: Exclude<Data[Name], null>;
  };

/** Keeps only the fields that belong to the weight's `type`. */
export const listWeightToApiServerListWeight = (weight: ListWeight): ListWeight =>
  weight.type === 'singleUnit'
    ? { type: weight.type, value: weight.value, unit: weight.unit }
    : { type: 'poundWithOunce', lbValue: weight.lbValue, ozValue: weight.ozValue };
const weightOf = ({ weight }: Pick<Listing, 'weight'>) =>
  weight ? listWeightToApiServerListWeight(weight) : undefined;

export const listingVariantToApiServerStoreListingVariantRequest = (
  variant: ListingVariant,
): ListingVariantItem => ({
  ...withoutNulls(variant),
  weight: weightOf(variant),
});
const variantsOf = ({ variants }: Pick<Listing, 'variants'>) =>
  variants?.map(listingVariantToApiServerStoreListingVariantRequest);

/** Options that the seller has switched off are null, and left out. Only for `taxCode`, null has a meaning. */
export const storeListingToApiServerStoreListingRequest = (listing: NewListing): ListingRequest => ({
  ...withoutNulls(listing),
  taxCode: listing.taxCode,
  variants: variantsOf(listing),
});

export type Stock = Pick<Listing, 'quantity' | 'variants'>;

/** Sent with an edit: the stock as the seller saw it, so that the server can subtract what was sold meanwhile. */
export const stockSeen = (
  listing: Stock,
): Pick<EditListingRequest, 'currentQuantity' | 'currentVariants'> => ({
  currentQuantity: listing.quantity ?? undefined,
  currentVariants: variantsOf(listing),
});

/** Quantities by variant id. A product without variants has a single one. */
const piecesOf = ({ quantity, variants }: Stock) => {
  const counted = variants?.length ? variants : [{ id: '', quantity }];
  return new Map(counted.map((kind) => [kind.id, kind.quantity ?? 0]));
};

/**
 * Whether the stock shows that an edit was never stored. Storing it would have subtracted `seen` minus `wanted` from
 * `before`, but more is left `now`.
 */
export const isAboveEdit = (now: Stock, before: Stock, seen: Stock, wanted: Stock) => {
  const [left, had, known] = [now, before, seen].map(piecesOf);
  return [...piecesOf(wanted)].some(([kind, wantedQuantity]) => {
    const taken = (known?.get(kind) ?? 0) - wantedQuantity;
    return taken > 0 && (left?.get(kind) ?? 0) > Math.max(0, (had?.get(kind) ?? 0) - taken);
  });
};

export const liveStreamListingRequest = (listing: NewListing): ListingRequest => ({
  ...storeListingToApiServerStoreListingRequest(listing),
  weight: weightOf(listing),
});

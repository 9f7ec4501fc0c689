import type { FormDeclarations } from '@/components/forms/useForm';
import { plainDescription } from '@/components/html/plainDescription';
import {
  getSynthesizedListingPrices,
  kInvalidListingPrice,
} from '@/domain/listing/getSynthesizedListingPrices';
import { hasValidListingPrice } from '@/domain/listing/hasValidListingPrice';
import type { ListDims, Listing, ListingVariant, ListWeight, NewListing } from '@/domain/listing/Listing';
import { listingPriceValidator } from '@/domain/listing/listingPriceValidator';
import { deferredValid } from '@/domain/validators/deferredValid';
import { optional } from '@/domain/validators/optional';
import { textValidator } from '@/domain/validators/textValidator';
import { type Validator, validIf } from '@/domain/validators/ValidationResult';
import { validationOr } from '@/domain/validators/validationOr';
import { validationUndefined } from '@/domain/validators/validationUndefined';
import { validNumber } from '@/domain/validators/validNumber';
import { checkDims, checkWeight } from '@/flows/catalog/packageSize/packageChecks';

export interface ListingValues {
  sku?: string;
  quantity?: number;
  /** URLs of uploaded pictures, and URIs of files on the device. */
  images: string[];
  name: string;
  free: boolean;
  price?: number;
  nontaxable?: boolean;
  taxCode?: string;
  discountPrice?: number;
  variants?: ListingVariant[];
  description: string;
  enableMaximumPurchaseQuantity: boolean;
  enableFlatRateShipping: boolean;
  maximumPurchaseQuantity: number;
  shippingFee?: number;
  dims?: ListDims;
  weight?: ListWeight;
}
type PriceCheck = Validator<number | undefined, ListingValues>;

export const doVariantsCarryPrices = ({ variants }: Pick<ListingValues, 'variants'>) =>
  hasValidListingPrice(getSynthesizedListingPrices({ price: kInvalidListingPrice, variants }));

const hasVariantOrFree: PriceCheck = (_, values) =>
  validIf(values.free || doVariantsCarryPrices(values), 'Listing price must be specified');

/** Rejects 0, which an emptied field reports. */
const atLeastOnePiece = (limit: number) => validIf(limit >= 1, 'This field must be at least 1');

const isSet = (value: unknown) => value !== undefined && value !== null;

const picturesOf = ({ defaultImage, extraImages }: Listing) => [
  ...new Set([...(defaultImage ? [defaultImage] : []), ...(extraImages ?? [])]),
];

const blank: Listing = { id: '', quantity: 1 };

export const listingFields = (listing = blank): FormDeclarations<ListingValues> => {
  return {
    sku: { defaultValue: listing.sku ?? undefined, valid: textValidator({ unicodeBMPOnly: true }) },
    quantity: { defaultValue: listing.quantity ?? undefined, valid: optional },
    images: {
      defaultValue: picturesOf(listing),
      valid: (images) => validIf(images.length > 0, 'Need at least one image'),
    },
    name: {
      defaultValue: listing.name ?? '',
      valid: textValidator({ required: true, trim: true, unicodeBMPOnly: true, maxLength: 250 }),
    },
    free: { defaultValue: listing.price === 0, valid: optional },
    price: {
      defaultValue: listing.price ?? undefined,
      valid: validationOr([hasVariantOrFree, listingPriceValidator]),
    },
    nontaxable: { defaultValue: listing.nontaxable, valid: optional },
    taxCode: { defaultValue: listing.taxCode ?? undefined, valid: optional },
    discountPrice: {
      defaultValue: listing.discountPrice ?? undefined,
      valid: validationOr<number | undefined, ListingValues>([
        hasVariantOrFree,
        validationUndefined,
        listingPriceValidator,
      ]),
    },
    variants: { defaultValue: listing.variants?.map((variant) => ({ ...variant })), valid: optional },
    description: {
      defaultValue: plainDescription(listing.description),
      valid: textValidator({ unicodeBMPOnly: true }),
    },
    enableMaximumPurchaseQuantity: { defaultValue: isSet(listing.maximumPurchaseQuantity), valid: optional },
    enableFlatRateShipping: { defaultValue: isSet(listing.shippingFee), valid: optional },
    maximumPurchaseQuantity: {
      defaultValue: listing.maximumPurchaseQuantity ?? 1,
      valid: deferredValid(({ enableMaximumPurchaseQuantity }) =>
        enableMaximumPurchaseQuantity ? atLeastOnePiece : optional,
      ),
    },
    shippingFee: {
      defaultValue: listing.shippingFee ?? undefined,
      valid: deferredValid(({ enableFlatRateShipping }) => (enableFlatRateShipping ? validNumber : optional)),
    },
    dims: { defaultValue: listing.dims ?? undefined, valid: checkDims },
    weight: { defaultValue: listing.weight ?? undefined, valid: checkWeight },
  };
};

const priceOf = ({ free, price, discountPrice }: ListingValues) =>
  free ? { price: 0, discountPrice: undefined } : { price, discountPrice };

/** Builds the listing from the form's values and the URLs of its uploaded pictures, in order. */
export const listingOfForm = (
  values: ListingValues,
  [defaultImage, ...extraImages]: string[],
  defaultTaxCode?: string,
): Omit<NewListing, 'createdAt'> => {
  const { free, images, nontaxable, taxCode, dims, weight, ...kept } = values;
  const hasVariants = Boolean(values.variants?.length);
  return {
    ...kept,
    name: values.name.trim(),
    maximumPurchaseQuantity: values.enableMaximumPurchaseQuantity ? values.maximumPurchaseQuantity : null,
    shippingFee: values.enableFlatRateShipping ? values.shippingFee : null,
    ...(hasVariants
      ? { dims: undefined, weight: undefined, price: kInvalidListingPrice, discountPrice: undefined }
      : { dims, weight, ...priceOf(values) }),
    defaultImage,
    extraImages,
    nontaxable: false,
    taxCode: nontaxable ? null : taxCode?.trim().toUpperCase() || defaultTaxCode,
  };
};

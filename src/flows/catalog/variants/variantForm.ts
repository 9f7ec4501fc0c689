import { randomUUID } from 'expo-crypto';
import type { FormDeclarations } from '@/components/forms/useForm';
import type { ListDims, ListingVariant, ListWeight } from '@/domain/listing/Listing';
import { listingPriceValidator } from '@/domain/listing/listingPriceValidator';
import { optional } from '@/domain/validators/optional';
import { textValidator } from '@/domain/validators/textValidator';
import { type Validator, validIf } from '@/domain/validators/ValidationResult';
import { validationOr } from '@/domain/validators/validationOr';
import { validationUndefined } from '@/domain/validators/validationUndefined';
import { checkDims, checkWeight } from '@/flows/catalog/packageSize/packageChecks';

export interface VariantValues {
  id: string;
  quantity: number;
  sku: string;
  name: string;
  free: boolean;
  price?: number;
  discountPrice?: number;
  dims?: ListDims;
  weight?: ListWeight;
}
type PriceCheck = Validator<number | undefined, VariantValues>;

const isFree: PriceCheck = (_, { free }) => validIf(free, 'Variant price must be specified');
const checkName = textValidator({ required: true, trim: true, maxLength: 250, unicodeBMPOnly: true });

export const variantFields = (
  variant: ListingVariant | undefined,
  hasDuplicate: (id: string | undefined, name: string) => boolean,
): FormDeclarations<VariantValues> => ({
  id: { defaultValue: variant?.id ?? randomUUID(), valid: optional },
  quantity: { defaultValue: variant?.quantity ?? 1, valid: optional },
  sku: {
    defaultValue: variant?.sku ?? '',
    valid: textValidator({ unicodeBMPOnly: true, maxLength: 200 }),
  },
  name: {
    defaultValue: variant?.name ?? '',
    valid: (name) => {
      const result = checkName(name);
      return result.type === 'valid'
        ? validIf(!hasDuplicate(variant?.id, name), 'A variant with this name already exists')
        : result;
    },
  },
  free: { defaultValue: variant?.price === 0, valid: optional },
  price: { defaultValue: variant?.price ?? undefined, valid: validationOr([isFree, listingPriceValidator]) },
  discountPrice: {
    defaultValue: variant?.discountPrice ?? undefined,
    valid: validationOr<number | undefined, VariantValues>([
      isFree,
      validationUndefined,
      listingPriceValidator,
    ]),
  },
  dims: { defaultValue: variant?.dims ?? undefined, valid: checkDims },
  weight: { defaultValue: variant?.weight ?? undefined, valid: checkWeight },
});

export const variantOfForm = ({ free, ...values }: VariantValues): ListingVariant => ({
  ...values,
  name: values.name.trim(),
  sku: values.sku.trim(),
  price: free ? 0 : values.price,
  discountPrice: free ? undefined : values.discountPrice,
});

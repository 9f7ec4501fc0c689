import { required } from '@/domain/validators/required';
import { invalid, type ValidationResult, valid } from '@/domain/validators/ValidationResult';

export const kMinNonFreeListingPrice = 0.5;
const TOO_HIGH = 10_000_000;

/** Validates the price or sale price of a listing or variant. It rejects 0, so the forms skip it for free ones. */
export const listingPriceValidator = (
  value: number | null | undefined,
  { price, discountPrice }: { price?: number | null; discountPrice?: number | null } = {},
): ValidationResult => {
  if (value === undefined || value === null) return required(value);
  if (!(Number(value) >= 0)) return invalid('Must be positive number and set to above 0.5$');
  if (value >= TOO_HIGH) return invalid('The price is too high');
  if (!/^\d+(\.\d{1,2})?$/.test(String(value)))
    return invalid('The price must be a number with a maximum of two decimal places');
  if (value < kMinNonFreeListingPrice) return invalid('Must be set to above 0.5$');
  if (typeof price === 'number' && typeof discountPrice === 'number' && price <= discountPrice)
    return invalid('Discount price must be lower than normal price');
  return valid;
};

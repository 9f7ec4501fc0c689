import type { ListDims, ListWeight } from '@/domain/listing/Listing';
import { type ValidationResult, valid, validIf } from '@/domain/validators/ValidationResult';

/** Also accepts 0 and undefined, although the message asks for more than 0. */
export const notNegative =
  (name: string) =>
  (value: number | undefined): ValidationResult =>
    validIf(!(value !== undefined && value < 0), `${name} must be greater than 0`);

export const checkOunces = (ounces: number) =>
  validIf(ounces >= 0 && ounces <= 16, 'Ounce value must be between 0 and 16');

/** Returns the first failure, if any. */
const allOf = (...results: ValidationResult[]) => results.find(({ type }) => type === 'invalid') ?? valid;

/** The form shows the field `height` as "Length". */
export const sizeChecks = {
  depth: notNegative('Depth'),
  height: notNegative('Length'),
  width: notNegative('Width'),
};

export const checkDims = (dims: ListDims | undefined) =>
  dims
    ? allOf(sizeChecks.depth(dims.depth), sizeChecks.height(dims.height), sizeChecks.width(dims.width))
    : valid;

export const checkWeight = (weight: ListWeight | undefined) => {
  if (!weight) return valid;
  return weight.type === 'poundWithOunce'
    ? allOf(checkOunces(weight.ozValue), notNegative('Pound value')(weight.lbValue))
    : notNegative('Weight value')(weight.value);
};

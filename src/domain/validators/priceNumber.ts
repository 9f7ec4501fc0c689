import { positiveNumber } from './positiveNumber';
import { validIf } from './ValidationResult';

export const priceNumber = (value: unknown) => {
  const sign = positiveNumber(value);
  if (sign.type === 'invalid') return sign;
  return validIf(
    /^\d+(\.\d{1,2})?$/.test(String(value)),
    'The price must be a number with a maximum of two decimal places',
  );
};

import { errorMessage } from './errorMessage';
import { validIf } from './ValidationResult';

// An empty text reads as the number 0, so a digit must be there as well.
export const validateInteger = (value: string | number) =>
  validIf(
    !Number.isNaN(Number.parseInt(String(value), 10)) && Number.isInteger(Number(value)),
    errorMessage.integer,
  );

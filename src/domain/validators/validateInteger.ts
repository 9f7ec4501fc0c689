import { errorMessage } from './errorMessage';
import { validIf } from './ValidationResult';

// `Number('')` is 0, so `parseInt` checks that there is a digit at all.
export const validateInteger = (value: string | number) =>
  validIf(
    !Number.isNaN(Number.parseInt(String(value), 10)) && Number.isInteger(Number(value)),
    errorMessage.integer,
  );

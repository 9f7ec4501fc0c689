import { validIf } from './ValidationResult';

/** Passes only what was never set; null is a value. */
export const validationUndefined = (value: unknown) =>
  validIf(value === undefined, 'This field must be empty');

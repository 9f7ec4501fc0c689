import { validIf } from './ValidationResult';

export const validationUndefined = (value: unknown) =>
  validIf(value === undefined, 'This field must be empty');

import { validIf } from './ValidationResult';

/** False, 0 and an empty list count as filled in. */
export const required = (value: unknown) =>
  validIf(value !== undefined && value !== null && value !== '', 'This field is required');

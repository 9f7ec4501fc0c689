import { validIf } from './ValidationResult';

export const isNumber = (value: unknown): value is number =>
  typeof value === 'number' && !Number.isNaN(value);

export const validNumber = (value: unknown) => validIf(isNumber(value), 'This field must be a number');

import { validIf } from './ValidationResult';
import { isNumber } from './validNumber';

export const positiveNumber = (value: unknown) =>
  validIf(isNumber(value) && value >= 0, 'Positive number only');

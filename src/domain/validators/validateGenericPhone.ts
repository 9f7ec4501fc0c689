import { errorMessage } from './errorMessage';
import { validIf } from './ValidationResult';
import { validateInteger } from './validateInteger';

export const validateGenericPhone = (value: string) =>
  validIf(validateInteger(value.replace(/[+-]/g, '')).type === 'valid', errorMessage.phone);

import { errorMessage } from './errorMessage';
import { invalid, type ValidationResult, validIf } from './ValidationResult';

export const kUserNameLengthLimit = { min: 3, max: 16 } as const;

export const validateUserName = (value: string): ValidationResult => {
  const { min, max } = kUserNameLengthLimit;
  const name = value.trim();
  if (!name) return invalid('User name is required');
  if (name.length < min) return invalid(`User name must be at least ${min} characters`);
  if (name.length > max) return invalid(`User name must be at most ${max} characters`);
  return validIf(/^[\w.]+$/.test(name), errorMessage.username);
};

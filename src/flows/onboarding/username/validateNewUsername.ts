import { errorMessage } from '@/domain/validators/errorMessage';
import { invalid, type ValidationResult, valid } from '@/domain/validators/ValidationResult';
import { kUserNameLengthLimit } from '@/domain/validators/validateUserName';

/** Reports everything that is wrong with a name at once, one line each. */
export const validateNewUsername = (text: string): ValidationResult => {
  const { min, max } = kUserNameLengthLimit;
  const name = text.trim();
  const faults = [
    name.length < min && `User name must be at least ${min} characters`,
    name.length > max && `User name must be at most ${max} characters`,
    /[^\w.]/.test(name) && errorMessage.username,
  ].filter(Boolean);
  return faults.length ? invalid(faults.join('\n')) : valid;
};

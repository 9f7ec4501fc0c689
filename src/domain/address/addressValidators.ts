import { errorMessage } from '@/domain/validators/errorMessage';
import { textValidator } from '@/domain/validators/textValidator';
import { invalid, type ValidationResult, valid } from '@/domain/validators/ValidationResult';
import { validateEmail } from '@/domain/validators/validateEmail';

interface Rules {
  /** A text replaces the default message for an empty field. */
  required?: boolean | string;
  trim?: boolean;
  /** Replaces the default message for a malformed text. */
  msg?: string;
}

const checked =
  ({ required, trim, msg }: Rules, isRight: (text: string) => boolean, usualMsg: string) =>
  (value: string | null | undefined): ValidationResult => {
    const text = (trim ? value?.trim() : value) ?? '';
    if (text) return isRight(text) ? valid : invalid(msg ?? usualMsg);
    return typeof required === 'string' ? invalid(required) : textValidator({ required })(text);
  };

export const emailValidator = (rules: Rules) =>
  checked(rules, (text) => validateEmail(text).type === 'valid', errorMessage.email);

/** Every country has its own format, so letters and digits with single spaces or dashes between them will do. */
export const postalCodeValidator = (rules: Rules) =>
  checked(rules, (text) => /^(?=.{3,10}$)[a-z\d]+(?:[ -][a-z\d]+)*$/i.test(text), 'Invalid postal code');

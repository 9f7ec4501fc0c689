import { errorMessage } from '@/domain/validators/errorMessage';
import { textValidator } from '@/domain/validators/textValidator';
import { invalid, type ValidationResult, valid } from '@/domain/validators/ValidationResult';
import { validateEmail } from '@/domain/validators/validateEmail';

interface Rules {
  /** What to say of an empty field, unless the usual words do. */
  required?: boolean | string;
  trim?: boolean;
  /** What to say of a text of another form. */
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

/** Every country has its own codes: letters and digits, with blanks or dashes between them. */
export const postalCodeValidator = (rules: Rules) =>
  checked(rules, (text) => /^(?=.{3,10}$)[a-z\d]+(?:[ -][a-z\d]+)*$/i.test(text), 'Invalid postal code');

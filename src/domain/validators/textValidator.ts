import { invalid, type ValidationResult, valid } from './ValidationResult';

type TextRules = {
  required?: boolean;
  /** White space at both ends doesn't count. */
  trim?: boolean;
  maxLength?: number;
  /** Rejects characters that take two UTF-16 code units, such as most emoji. */
  unicodeBMPOnly?: boolean;
  regex?: { pattern: RegExp; msg: string };
};

export const textValidator =
  ({ required, trim, maxLength = Number.POSITIVE_INFINITY, unicodeBMPOnly, regex }: TextRules) =>
  (value: string | null | undefined): ValidationResult => {
    const text = (trim ? value?.trim() : value) ?? '';
    if (!text) return required ? invalid('This field is required') : valid;
    if (text.length > maxLength) return invalid(`Must be at most ${maxLength} characters`);
    if (unicodeBMPOnly && /[\uD800-\uDFFF]/.test(text)) return invalid("Emoji can't be used here");
    if (regex && text.search(regex.pattern) < 0) return invalid(regex.msg);
    return valid;
  };

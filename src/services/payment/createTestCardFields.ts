import { validateCVV } from '@/domain/validators/validateCVV';
import { validateExpDate } from '@/domain/validators/validateExpDate';
import { tokenOfTestCard } from '@/wire/testCards';
import type { CardFields, CardState } from './CardFields';

interface Field {
  hint: string;
  width: string;
  format: (digits: string) => string;
  isFull: (digits: string) => boolean;
}

const numberLength = (digits: string) => {
  if (/^3[47]/.test(digits)) return 15;
  return /^3[068]/.test(digits) ? 14 : 16;
};
const fields: Field[] = [
  {
    hint: 'Card number',
    // Has a line of its own: phones are too narrow for all three fields.
    width: '1 0 100%',
    format: (digits) => digits.slice(0, numberLength(digits)).replace(/\d{4}(?=\d)/g, '$& '),
    isFull: (digits) => digits.length === numberLength(digits),
  },
  {
    hint: 'MM/YY',
    width: '0 0 62px',
    format: (digits) => digits.slice(0, 4).replace(/^\d\d(?=\d)/, '$&/'),
    isFull: (digits) => digits.length === 4,
  },
  { hint: 'CVC', width: '0 0 46px', format: (digits) => digits.slice(0, 4), isFull: () => false },
];

const digitsOf = (text: string) => text.replace(/\D/g, '');

/** Formats what was typed, with the caret behind the same digit as before. */
const reformat = (input: HTMLInputElement, format: Field['format']) => {
  const digitsBefore = digitsOf(input.value.slice(0, input.selectionStart ?? undefined)).length;
  input.value = format(digitsOf(input.value));
  let caret = 0;
  while (digitsOf(input.value.slice(0, caret)).length < digitsBefore && caret < input.value.length) caret++;
  input.setSelectionRange(caret, caret);
  return caret === input.value.length;
};

const createInput = ({ hint, width }: Field) => {
  const input = document.createElement('input');
  Object.assign(input, { placeholder: hint, inputMode: 'numeric', autocomplete: 'off' });
  input.setAttribute('aria-label', hint);
  input.style.cssText = `flex: ${width}; min-width: 0; padding: 0; border: 0; outline: 0; background: none; font: 500 16px Montserrat-Medium, sans-serif; color: #000`;
  return input;
};

const check = (card: string, exp: string, cvc: string): CardState => {
  const isNumberFull = fields[0]?.isFull(digitsOf(card));
  try {
    if (isNumberFull) tokenOfTestCard(card);
  } catch (failure) {
    return { complete: false, error: (failure as Error).message };
  }
  const date = validateExpDate(exp);
  if (exp.length === 5 && date.type === 'invalid') return { complete: false, error: date.msg };
  return { complete: !!isNumberFull && date.type === 'valid' && validateCVV(cvc).type === 'valid' };
};

/** Replaces the payment provider's card fields in development builds without a key. Accepts only test cards. */
export const createTestCardFields = (): CardFields => {
  const inputs = fields.map(createInput);
  const typed = () => inputs.map(({ value }) => value);
  return {
    element: (place, onChange) => {
      const row = document.createElement('div');
      row.style.cssText = 'display: flex; flex-wrap: wrap; gap: 10px';
      row.append(...inputs);
      place.append(row);
      inputs.forEach((input, i) => {
        const { format, isFull } = fields[i] as Field;
        input.oninput = () => {
          const isAtEnd = reformat(input, format);
          if (isAtEnd && isFull(digitsOf(input.value))) inputs[i + 1]?.focus();
          const [card = '', exp = '', cvc = ''] = typed();
          onChange(check(card, exp, cvc));
        };
      });
      return () => row.remove();
    },
    tokenize: async () => tokenOfTestCard(inputs[0]?.value ?? ''),
  };
};

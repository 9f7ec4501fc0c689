import { applyMask } from './applyMask';

/** Removes the "1" that autofilled and pasted numbers may include. No US number begins with 1 itself. */
const withoutUSCode = (text: string) => text.replace(/^\+?1\D?(?=(?:\D*\d){10})/, '');

/** The part of a phone number after the calling code, as its field shows it. */
export const maskPhoneNumber = (text: string, usPrefix: boolean) => {
  const number = usPrefix ? withoutUSCode(text) : text;
  // The "+" stays until the calling code behind it is complete.
  if (/^\D*\+/.test(number)) return applyMask('+999999999999999', number);
  return applyMask(usPrefix ? '999-999-9999' : '999999999999999', number);
};

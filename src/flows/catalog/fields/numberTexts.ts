import { joinThousands } from '@/domain/basics/joinThousands';
import { readAmount } from '@/domain/basics/readAmount';

/**
 * Keeps digits, one decimal point (or comma, which some phones have instead) and at most two digits after it. The text
 * may start with the point: changing 5.99 to 6.99 passes through ".99".
 */
export const normalizedNumberStringRepresentation = (text: string) =>
  /^\d*(?:[.,]\d{0,2})?/.exec(joinThousands(text.replace(/[^\d.,]/g, '')))?.[0] ?? '';

export const numberValueFromStringRepresentation = (text: string) => {
  const number = readAmount(text);
  return Number.isNaN(number) ? undefined : number;
};

export const normalizedPriceStringRepresentation = (text: string) => {
  const number = normalizedNumberStringRepresentation(text);
  return number && `$${number}`;
};

export const priceValueFromStringRepresentation = (text = '') =>
  numberValueFromStringRepresentation(text.slice(1));

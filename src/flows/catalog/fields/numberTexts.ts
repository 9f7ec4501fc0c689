import { joinThousands } from '@/domain/basics/joinThousands';
import { readAmount } from '@/domain/basics/readAmount';

/**
 * Digits with at most one point, or the comma that some phones have in its place, and at most two digits behind it. On
 * the way from 5.99 to 6.99 it begins with the point.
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

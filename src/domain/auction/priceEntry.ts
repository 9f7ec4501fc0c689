import { readAmount } from '@/domain/basics/readAmount';

/** A typed price, and where the caret stands or what is selected in it. */
export interface PriceEntry {
  text: string;
  selection: { start: number; end: number };
}

export const MAX_DIGITS = 10;
export const emptyEntry: PriceEntry = { text: '', selection: { start: 0, end: 0 } };

const caretAt = (position: number) => ({ start: position, end: position });
const withoutLeadingZeros = (text: string) => text.replace(/^0+/, '');

export const typeDigit = ({ text, selection: { start, end } }: PriceEntry, digit: number): PriceEntry => {
  const typed = withoutLeadingZeros(text.slice(0, start) + digit + text.slice(end)).slice(0, MAX_DIGITS);
  return { text: typed, selection: caretAt(Math.min(typed.length, start + 1)) };
};

export const deleteBackward = (entry: PriceEntry): PriceEntry => {
  const { start, end } = entry.selection;
  const from = end > start ? start : start - 1;
  if (from < 0) return entry;
  return {
    text: withoutLeadingZeros(entry.text.slice(0, from) + entry.text.slice(end)),
    selection: caretAt(from),
  };
};

/**
 * Replaces the text with what was typed on a real keyboard. Only whole dollars can be typed, so only zeros are kept as
 * cents.
 */
export const writeText = ({ selection }: PriceEntry, written: string): PriceEntry => ({
  text: written
    .replace(/[^\d.,]/g, '')
    .replace(/\.(0*).*/, '.$1')
    .slice(0, MAX_DIGITS),
  selection,
});

export const priceOfEntry = ({ text }: PriceEntry) => {
  const price = Math.trunc(readAmount(text));
  return Number.isNaN(price) ? undefined : price;
};

import { errorMessage } from './errorMessage';
import { validIf } from './ValidationResult';

/** Expects "MM/YY". A card is valid until the end of that month. */
export const validateExpDate = (value: string, _values?: unknown, now = new Date()) => {
  const month = Number.parseInt(value.slice(0, 2), 10);
  const year = Number.parseInt(value.slice(3), 10);
  const thisYear = now.getFullYear() % 100;
  const isGood = year > thisYear || (year === thisYear && month > now.getMonth());
  return validIf(month >= 1 && month <= 12 && isGood, errorMessage.dateFormat);
};

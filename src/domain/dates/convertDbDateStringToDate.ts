import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';

export const convertDbDateStringToDate = (text: string | null | undefined): Date | null => {
  const instant = text ? parseISO(text) : null;
  return isValid(instant) ? instant : null;
};

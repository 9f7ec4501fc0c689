import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameWeek } from 'date-fns/isSameWeek';
import { isSameYear } from 'date-fns/isSameYear';
import { isYesterday } from 'date-fns/isYesterday';

const titleOf = (instant: Date, now: Date) => {
  if (isYesterday(instant)) return 'yesterday';
  if (isSameDay(instant, now)) return 'today';
  if (isSameWeek(instant, now)) return format(instant, 'EEE');
  return format(instant, isSameYear(instant, now) ? 'EEE MMM do' : 'EEE MMM do yyyy');
};

/** A heading for the items of one day, such as "TODAY" or "TUE MAR 3RD". */
export const convertDateToSimpleStr = (
  instant: Date | null | undefined,
  { now = new Date() }: { now?: Date } = {},
): string | null => (instant ? titleOf(instant, now).toUpperCase() : null);

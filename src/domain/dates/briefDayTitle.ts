import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameWeek } from 'date-fns/isSameWeek';
import { isSameYear } from 'date-fns/isSameYear';

/** Says no more than tells a day from `now`. */
export const briefDayTitle = (day: Date, now = new Date()) => {
  if (isSameDay(day, now)) return 'today';
  if (isSameWeek(day, now)) return format(day, 'E do');
  return format(day, isSameYear(day, now) ? 'MMM do' : 'yyyy MMM dd');
};

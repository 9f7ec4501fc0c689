import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameWeek } from 'date-fns/isSameWeek';
import { isSameYear } from 'date-fns/isSameYear';

/** The shortest title that is clear on the day of `now`: "today", "Tue 3rd", "Mar 3rd" or "2025 Mar 03". */
export const briefDayTitle = (day: Date, now = new Date()) => {
  if (isSameDay(day, now)) return 'today';
  if (isSameWeek(day, now)) return format(day, 'E do');
  return format(day, isSameYear(day, now) ? 'MMM do' : 'yyyy MMM dd');
};

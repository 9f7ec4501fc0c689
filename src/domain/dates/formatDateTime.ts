import { format } from 'date-fns/format';
import { isThisWeek } from 'date-fns/isThisWeek';
import { isToday } from 'date-fns/isToday';

export type DateForm = 'short' | 'long';

const formatDay = (instant: Date, form: DateForm) => {
  if (isToday(instant)) return 'Today';
  if (isThisWeek(instant)) return format(instant, 'EEE d');
  return format(instant, form === 'short' ? 'MMM d' : 'MMMM d');
};

/** Returns the day and the time separately, so that each caller can combine them in its own way. */
export const formatDateTime = (
  instant: Date,
  { formatForm = 'short' }: { formatForm?: DateForm } = {},
): { date: string; time: string } => ({
  date: formatDay(instant, formatForm),
  time: format(instant, 'h:mm a'),
});

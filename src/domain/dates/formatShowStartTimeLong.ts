import { differenceInSeconds } from 'date-fns/differenceInSeconds';
import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameWeek } from 'date-fns/isSameWeek';
import { isSameYear } from 'date-fns/isSameYear';
import type { Locale } from 'date-fns/locale';
import { subDays } from 'date-fns/subDays';

/** Each is named after how it writes a Monday. */
const weekdayPatterns = { M: 'EEEEE', Mo: 'EEEEEE', Mon: 'E', Monday: 'EEEE' };
type WeekdayExtent = keyof typeof weekdayPatterns;

export interface LongStartTimeOptions {
  locale?: Locale;
  now?: Date;
  /** "21" in place of "21st". */
  noDayOrdinal?: boolean;
  /** Leaves out the day for any show in the next 24 hours, not only for today's. */
  withinFuture24HoursSimplified?: boolean;
  within7DaysFutureSimplified?: boolean;
  weekdayOnly?: boolean;
  weekdayExtent?: WeekdayExtent;
  weekdayOnlyExtent?: WeekdayExtent;
  showAsUpcomingAfter7Days?: boolean;
  /** These three write "TODAY", "YESTERDAY" or "PAST" where it applies. */
  today?: boolean;
  yesterday?: boolean;
  past?: boolean;
}

/** For a card: "7:05 PM TODAY", "7:05 PM MON", "19:05 MAR 21ST". */
export const formatShowStartTimeLong = (
  startsAt: Date | null | undefined,
  { locale, now = new Date(), weekdayExtent = 'Mon', ...options }: LongStartTimeOptions = {},
) => {
  if (!startsAt) return undefined;
  const write = (pattern: string) => format(startsAt, pattern, { locale });
  const day = options.noDayOrdinal ? 'd' : 'do';
  const fullDate = () => write(`H:mm MMM ${day}${isSameYear(startsAt, now) ? '' : ' yyyy'}`).toUpperCase();
  const hours = differenceInSeconds(startsAt, now) / 3600;

  if (hours < 0) {
    const isYesterday = isSameDay(startsAt, subDays(now, 1));
    if (hours > -24 && isYesterday && options.yesterday) return `${write('h:mm a')} YESTERDAY`;
    return options.past ? 'PAST' : fullDate();
  }
  if ((hours < 24 && options.withinFuture24HoursSimplified) || isSameDay(startsAt, now))
    return `${write('h:mm a')}${options.today ? ' TODAY' : ''}`;
  if ((hours < 7 * 24 && options.within7DaysFutureSimplified) || isSameWeek(startsAt, now, { locale })) {
    const { weekdayOnly, weekdayOnlyExtent = weekdayExtent } = options;
    const pattern = weekdayOnly
      ? weekdayPatterns[weekdayOnlyExtent]
      : `h:mm a ${weekdayPatterns[weekdayExtent]}`;
    return write(pattern).toUpperCase();
  }
  return options.showAsUpcomingAfter7Days ? 'UPCOMING' : fullDate();
};

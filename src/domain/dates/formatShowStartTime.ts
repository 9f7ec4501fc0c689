import { differenceInHours } from 'date-fns/differenceInHours';
import { format } from 'date-fns/format';
import type { Locale } from 'date-fns/locale';

interface StartTimeOptions {
  locale?: Locale;
  now?: Date;
  extent?: 'full';
}

/** For a badge: "7:05 PM" within a day, then "MON", then "3/21ST". */
export const formatShowStartTime = (
  startsAt: Date | null | undefined,
  { locale, now = new Date(), extent }: StartTimeOptions = {},
) => {
  if (!startsAt) return undefined;
  const hours = differenceInHours(startsAt, now);
  if (hours < 0) return 'PAST';
  const write = (pattern: string) => format(startsAt, pattern, { locale });
  if (hours < 24) return write('h:mm a');
  const isFull = extent === 'full';
  if (hours < 7 * 24) return write(isFull ? 'EEEE' : 'E').toUpperCase();
  return write(isFull ? 'E M do' : 'M/do').toUpperCase();
};

/** The heading over the shows of one day. A show within the next hour counts as past already. */
export const formatShowStartTimeGroupTitle = (
  startsAt: Date | null | undefined,
  { format: form }: { format?: 'long' | 'short' } = {},
) => {
  if (!startsAt) return undefined;
  const now = new Date();
  const hours = differenceInHours(startsAt, now);
  if (hours <= 0) return 'PAST';
  if (hours < 24) return startsAt.getDate() === now.getDate() ? 'TODAY' : 'TOMORROW';
  return formatShowStartTime(startsAt, { now, extent: form === 'long' ? 'full' : undefined });
};

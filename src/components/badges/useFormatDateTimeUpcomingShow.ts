import { useLayoutEffect, useState } from 'react';
import { isShallowEqual } from '@/domain/basics/isShallowEqual';
import type { DateForm } from '@/domain/dates/formatDateTime';
import { formatDateTimeForBadge } from '@/domain/dates/formatDateTimeForBadge';

const REFRESH_TIME = 60_000;

const describeStart = (start: number, formatForm: DateForm) => {
  const { date, time } = formatDateTimeForBadge(new Date(start), { formatForm });
  return start < Date.now() ? { date: 'PAST', time: date } : { date, time };
};

/** When a show begins, as a date and a time to display. They are updated every minute. */
export const useFormatDateTimeUpcomingShow = (startedAt: Date, form: DateForm = 'short') => {
  const start = startedAt.getTime();
  const [shown, setShown] = useState(() => describeStart(start, form));
  useLayoutEffect(() => {
    const refresh = () =>
      setShown((before) => {
        const now = describeStart(start, form);
        return isShallowEqual(before, now) ? before : now;
      });
    refresh();
    const timer = setInterval(refresh, REFRESH_TIME);
    return () => clearInterval(timer);
  }, [start, form]);
  return shown;
};

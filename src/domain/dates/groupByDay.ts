import { format } from 'date-fns/format';
import { isSameDay } from 'date-fns/isSameDay';
import { isSameWeek } from 'date-fns/isSameWeek';
import { isSameYear } from 'date-fns/isSameYear';

const dayTitle = (day: Date, now: Date) => {
  if (isSameDay(day, now)) return 'today';
  if (isSameWeek(day, now)) return format(day, 'E do');
  return format(day, isSameYear(day, now) ? 'MMM do' : 'yyyy MMM dd');
};

/** The items under their local days, the newest first. A day's title says no more than tells it from `now`. */
export const groupByDay = <Item>(items: readonly Item[], dateOf: (item: Item) => Date, now: Date) => {
  const days: { key: string; title: string; data: Item[] }[] = [];
  for (const item of [...items].sort((a, b) => dateOf(b).getTime() - dateOf(a).getTime())) {
    const key = dateOf(item).toDateString();
    const last = days.at(-1);
    if (last?.key === key) last.data.push(item);
    else days.push({ key, title: dayTitle(dateOf(item), now), data: [item] });
  }
  return days;
};

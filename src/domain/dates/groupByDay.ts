import { convertDateToSimpleStr } from './convertDateToSimpleStr';

const simpleTitle = (day: Date) => convertDateToSimpleStr(day) ?? '';

/**
 * Groups consecutive items of the same local day under its title, and leaves out items without a date.
 * The items keep their order, so one day can have several groups.
 */
export const groupByDay = <Item>(
  items: readonly Item[],
  dateOf: (item: Item) => Date | undefined,
  titleOf: (day: Date) => string = simpleTitle,
) => {
  const days: { key: string; title: string; data: Item[] }[] = [];
  for (const item of items) {
    const date = dateOf(item);
    if (!date) continue;
    const key = date.toDateString();
    const last = days.at(-1);
    if (last?.key === key) last.data.push(item);
    else days.push({ key, title: titleOf(date), data: [item] });
  }
  return days;
};

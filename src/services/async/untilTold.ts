import { filter, firstValueFrom, type Observable, race, timer } from 'rxjs';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** In ms. Somebody else may have changed it again by then. */
const LONGEST_WAIT = 3000;

/**
 * The API often answers before the database tells of the change. A form waits for that before it closes: opened again at
 * once, it would begin with the old values, and save them.
 */
export const untilTold = <T>(news$: Observable<T>, isTold: (news: T) => boolean) =>
  firstValueFrom(race(news$.pipe(filter(isTold)), timer(LONGEST_WAIT))).catch(onErrorIgnore);

/** Nothing, an empty text and an empty list are the same. */
const textOf = (value: unknown) => String(value ?? '').trim();

/** Waits until what was saved over `before` has changed in the record, in whatever way the server writes it. */
export const untilSaved = <Values extends object>(
  record$: Observable<Partial<Values>>,
  before: Partial<Values>,
  saved: Values,
) => {
  const differs = (record: Partial<Values>) => (name: keyof Values) =>
    textOf(record[name]) !== textOf(before[name]);
  const changed = (Object.keys(saved) as (keyof Values)[]).filter(differs(saved));
  return untilTold(record$, (record) => changed.every(differs(record)));
};

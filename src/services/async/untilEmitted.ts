import { filter, firstValueFrom, type Observable, race, timer } from 'rxjs';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';

/** In ms. The awaited change may never show, if somebody else has changed the record again. */
const LONGEST_WAIT = 3000;

/**
 * Waits until the database has emitted a change, as the API often responds earlier. A form that closed immediately and
 * was opened again would start with the old values, and save them.
 */
export const untilEmitted = <T>(values$: Observable<T>, isAwaited: (value: T) => boolean) =>
  firstValueFrom(race(values$.pipe(filter(isAwaited)), timer(LONGEST_WAIT))).catch(onErrorIgnore);

/** A missing value, an empty text and an empty list count as equal. */
const textOf = (value: unknown) => String(value ?? '').trim();

/** Waits until every field that `saved` changes has changed in the record, in whatever form the server stores it. */
export const untilRecordChanged = <Values extends object>(
  record$: Observable<Partial<Values>>,
  before: Partial<Values>,
  saved: Values,
) => {
  const differs = (record: Partial<Values>) => (name: keyof Values) =>
    textOf(record[name]) !== textOf(before[name]);
  const changed = (Object.keys(saved) as (keyof Values)[]).filter(differs(saved));
  return untilEmitted(record$, (record) => changed.every(differs(record)));
};

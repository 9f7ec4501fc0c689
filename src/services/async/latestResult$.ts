import { EMPTY, mergeWith, type Observable, scan, startWith, switchMap } from 'rxjs';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { nullIfRefused } from '@/services/rest/nullIfRefused';
import { backInTouch$ } from './backInTouch$';
import { untilAnswered } from './untilAnswered';

/**
 * Calls `load` immediately, on each `backInTouch$` and whenever `changes$` emits, and emits the results. If a call fails,
 * the last result is emitted again, or null if there is none yet. The call is then repeated every minute until it
 * succeeds or is refused.
 */
export const latestResult$ = <Result>(
  load: () => Promise<Result>,
  changes$: Observable<unknown> = EMPTY,
): Observable<Result | null> => {
  const request = nullIfRefused(load);
  return backInTouch$.pipe(
    mergeWith(changes$),
    startWith(undefined),
    switchMap(() => request().catch(onErrorIgnore)),
    untilAnswered(request),
    scan((last: Result | null, result) => result ?? last, null),
  );
};

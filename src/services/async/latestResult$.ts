import { type Observable, scan, startWith, switchMap } from 'rxjs';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { backInTouch$ } from './backInTouch$';

/**
 * Calls `load` immediately and on each `backInTouch$`, and emits the results. If a call fails, the last result is
 * emitted again, or null if there is none yet.
 */
export const latestResult$ = <Result>(load: () => Promise<Result>): Observable<Result | null> =>
  backInTouch$.pipe(
    startWith(undefined),
    switchMap(() => load().catch(onErrorIgnore)),
    scan((last: Result | null, result) => result ?? last, null),
  );

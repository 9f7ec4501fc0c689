import { type Observable, scan, startWith, switchMap } from 'rxjs';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { backInTouch$ } from './backInTouch$';
import { untilAnswered } from './untilAnswered';

/**
 * Calls `load` immediately and on each `backInTouch$`, and emits the results. If a call fails, the last result is
 * emitted again, or null if there is none yet. The call is then repeated every minute until it succeeds.
 */
export const latestResult$ = <Result>(load: () => Promise<Result>): Observable<Result | null> =>
  backInTouch$.pipe(
    startWith(undefined),
    switchMap(() => load().catch(onErrorIgnore)),
    untilAnswered(load),
    scan((last: Result | null, result) => result ?? last, null),
  );

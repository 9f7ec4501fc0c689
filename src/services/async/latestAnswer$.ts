import { type Observable, scan, startWith, switchMap } from 'rxjs';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { backInTouch$ } from './backInTouch$';

/**
 * Calls `ask` immediately and on each `backInTouch$`, and emits the results. If a call fails, the last result is
 * emitted again, or null if there is none yet.
 */
export const latestAnswer$ = <Answer>(ask: () => Promise<Answer>): Observable<Answer | null> =>
  backInTouch$.pipe(
    startWith(undefined),
    switchMap(() => ask().catch(onErrorIgnore)),
    scan((last: Answer | null, answer) => answer ?? last, null),
  );

import { type Observable, scan, startWith, switchMap } from 'rxjs';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { backInTouch$ } from './backInTouch$';

/** Asks at once, and again after each break. Null until somebody has answered; a failure leaves the last answer. */
export const latestAnswer$ = <Answer>(ask: () => Promise<Answer>): Observable<Answer | null> =>
  backInTouch$.pipe(
    startWith(undefined),
    switchMap(() => ask().catch(onErrorIgnore)),
    scan((last: Answer | null, answer) => answer ?? last, null),
  );

import { distinctUntilChanged, interval, type Observable, skip, startWith, switchMap, take } from 'rxjs';

const BEAT = 10_000;
const BEATS_A_MINUTE = 6;

/**
 * Emits once the number hasn't changed for this many minutes, as a connection can die without an error. A slow one
 * needs that long: it makes progress only now and then, and its last bytes may wait on the device. Counts short
 * intervals, as one long timer would include the time in which a phone sleeps.
 */
export const stillness$ = (progress$: Observable<number>, minutes = 2) =>
  progress$.pipe(
    startWith(0),
    distinctUntilChanged(),
    switchMap(() => interval(BEAT).pipe(skip(minutes * BEATS_A_MINUTE - 1))),
    take(1),
  );

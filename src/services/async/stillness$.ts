import { distinctUntilChanged, interval, type Observable, skip, startWith, switchMap, take } from 'rxjs';

const BEAT = 10_000;
const BEATS_A_MINUTE = 6;

/**
 * Emits once this number has stood still for so many minutes: a line can die without a word. A slow one sends some bytes
 * now and then, and the last ones may wait on the device for long. In beats, as no time passes for a phone that sleeps.
 */
export const stillness$ = (progress$: Observable<number>, minutes = 2) =>
  progress$.pipe(
    startWith(0),
    distinctUntilChanged(),
    switchMap(() => interval(BEAT).pipe(skip(minutes * BEATS_A_MINUTE - 1))),
    take(1),
  );

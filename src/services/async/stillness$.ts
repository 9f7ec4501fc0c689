import { distinctUntilChanged, interval, type Observable, skip, startWith, switchMap, take } from 'rxjs';

const BEAT = 10_000;
/** In beats. A slow line sends some bytes now and then, and the last ones may wait on the device for long. */
const PATIENCE = 12;

/**
 * Emits once this number has stood still for two minutes: a line can die without a word. In beats, as no time passes for a
 * phone that sleeps.
 */
export const stillness$ = (progress$: Observable<number>) =>
  progress$.pipe(
    startWith(0),
    distinctUntilChanged(),
    switchMap(() => interval(BEAT).pipe(skip(PATIENCE - 1))),
    take(1),
  );

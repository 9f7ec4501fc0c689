import { type Observable, of, retry, startWith, switchMap, timer } from 'rxjs';

/** In ms. The wait before a failed request is repeated. */
export const NEXT_TRY = 60_000;

/**
 * An operator for the results of `load`, which are undefined after a failure. It then repeats `load` every minute, and
 * emits the result as soon as that succeeds. Otherwise the content would be missing long after a short breakdown of the
 * server.
 */
export const untilAnswered = <T>(load: () => Promise<T>) =>
  switchMap((result: T | undefined): Observable<T | undefined> => {
    const later$ = timer(NEXT_TRY).pipe(switchMap(load), retry());
    return result === undefined ? later$.pipe(startWith(undefined)) : of(result);
  });

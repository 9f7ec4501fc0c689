import { type Observable, of, retry, startWith, switchMap, timer } from 'rxjs';

/** In ms. The wait before a failed request is repeated. */
export const NEXT_TRY = 60_000;

/**
 * For results that are undefined after a failure: each of these is followed by the response of a later `load`. Otherwise
 * the content would be missing long after a short breakdown of the server.
 */
export const untilAnswered = <T>(load: () => Promise<T>) =>
  switchMap((result: T | undefined): Observable<T | undefined> => {
    const later$ = timer(NEXT_TRY).pipe(
      switchMap(() => load()),
      retry(),
    );
    return result === undefined ? later$.pipe(startWith(undefined)) : of(result);
  });

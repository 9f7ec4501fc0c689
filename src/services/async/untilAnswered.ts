import { type Observable, of, retry, startWith, switchMap, timer } from 'rxjs';
import { isTemporary } from '@/services/rest/isTemporary';

/** In ms. The wait before a failed request is repeated. */
export const NEXT_TRY = 60_000;

/**
 * An operator for the results of `load`, which are undefined after a failure. It then repeats `load` every minute, and
 * emits the result as soon as that succeeds, or null if the server refuses the request. Otherwise the content would be
 * missing long after a short breakdown of the server.
 */
export const untilAnswered = <T>(load: () => Promise<T>) =>
  switchMap((result: T | undefined): Observable<T | null | undefined> => {
    const loadUnlessRefused = async () => {
      try {
        return await load();
      } catch (failure) {
        if (isTemporary(failure)) throw failure;
        return null;
      }
    };
    const later$ = timer(NEXT_TRY).pipe(switchMap(loadUnlessRefused), retry());
    return result === undefined ? later$.pipe(startWith(undefined)) : of(result);
  });

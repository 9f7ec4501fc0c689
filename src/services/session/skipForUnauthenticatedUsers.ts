import { type Observable, of, switchMap } from 'rxjs';
import { currentUserId$ } from './currentUserId$';
import { forgiveLeaving } from './forgiveLeaving';

/** The signed-in user's stream; the fallback while nobody is signed in. */
export const skipForUnauthenticatedUsers = <T, Fallback>(
  streamOf: (uid: string) => Observable<T>,
  fallback: Fallback,
): Observable<T | Fallback> =>
  currentUserId$.pipe(
    switchMap((uid): Observable<T | Fallback> => (uid ? streamOf(uid).pipe(forgiveLeaving()) : of(fallback))),
  );

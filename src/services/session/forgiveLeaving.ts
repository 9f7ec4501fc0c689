import { catchError, type MonoTypeOperatorFunction, switchMap, throwError, timer } from 'rxjs';

/**
 * Delays a stream's error by a second. When the user changes, the server refuses the previous user's documents,
 * sometimes before the app knows of the change. Within that second, the app switches to the new user's stream, and the
 * error is dropped.
 */
export const forgiveLeaving = <T>(): MonoTypeOperatorFunction<T> =>
  catchError((failure) => timer(1000).pipe(switchMap(() => throwError(() => failure))));

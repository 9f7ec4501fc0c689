import { catchError, type MonoTypeOperatorFunction, switchMap, throwError, timer } from 'rxjs';

/**
 * Delays a stream's error by a second. When the user changes, the old one's documents are refused, sometimes before the
 * app knows of the change. It has then switched to the new user's stream before the error arrives.
 */
export const forgiveLeaving = <T>(): MonoTypeOperatorFunction<T> =>
  catchError((failure) => timer(1000).pipe(switchMap(() => throwError(() => failure))));

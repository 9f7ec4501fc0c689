import { catchError, type MonoTypeOperatorFunction, switchMap, throwError, timer } from 'rxjs';

/**
 * A user's documents close when another one signs in, sometimes before this device has heard of it.
 * A failure waits for that moment: whoever switches to the next user never gets it.
 */
export const forgiveLeaving = <T>(): MonoTypeOperatorFunction<T> =>
  catchError((failure) => timer(1000).pipe(switchMap(() => throwError(() => failure))));

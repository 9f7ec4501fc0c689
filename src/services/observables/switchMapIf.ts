import { type Observable, type OperatorFunction, of, switchMap } from 'rxjs';

/** Like `switchMap`, but only for values that satisfy the predicate. Others pass unchanged. */
export const switchMapIf = <T, Projected = T>(
  predicate: (value: T) => boolean,
  project: (value: T) => Observable<Projected>,
): OperatorFunction<T, T | Projected> =>
  switchMap((value): Observable<T | Projected> => (predicate(value) ? project(value) : of(value)));

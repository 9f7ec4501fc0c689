import { type Observable, type OperatorFunction, of, switchMap } from 'rxjs';

/** Values that satisfy the predicate give way to a stream of their own; the others pass. */
export const switchMapIf = <T, Projected = T>(
  predicate: (value: T) => boolean,
  project: (value: T) => Observable<Projected>,
): OperatorFunction<T, T | Projected> =>
  switchMap((value): Observable<T | Projected> => (predicate(value) ? project(value) : of(value)));

import { combineLatestWith, map, type Observable, type OperatorFunction } from 'rxjs';

export const combineLatestFrom =
  <T, Other, Result>(
    other: Observable<Other>,
    project: (value: T, other: Other) => Result,
  ): OperatorFunction<T, Result> =>
  (source) =>
    source.pipe(
      combineLatestWith(other),
      map(([value, latest]) => project(value, latest)),
    );

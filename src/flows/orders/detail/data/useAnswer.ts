import { type DependencyList, useLayoutEffect } from 'react';
import {
  BehaviorSubject,
  catchError,
  distinctUntilChanged,
  EMPTY,
  map,
  type Observable,
  of,
  switchMap,
  tap,
} from 'rxjs';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useStableRef } from '@/services/observables/useStableRef';

/** Empty while the value is loading. */
export interface Answer<Value> {
  value?: Value;
  failure?: unknown;
}

const PENDING = {};

/**
 * The latest value of the stream that `ask` returns, or its error, for the caller to show in place. Stays empty if
 * `ask` returns undefined. A change of `news` calls `ask` again; the last value stays until a new one comes.
 */
export const useAnswer = <Value>(
  ask: () => Observable<Value> | undefined,
  dependencies: DependencyList,
  news?: unknown,
) => {
  const news$ = useStableRef(() => new BehaviorSubject(news));
  // Must run before the subscription below: when `news` and a dependency change together, `ask` is then called once.
  useLayoutEffect(() => news$.next(news), [news$, news]);
  const latestAsk = usePersistFn(ask);
  return useLocalObservable(
    () => {
      let last: Answer<Value> = PENDING;
      const askAgain = (): Observable<Answer<Value>> => {
        const isAnswered = last.value !== undefined;
        const answer$ = latestAsk()?.pipe(
          map((value) => ({ value })),
          catchError((failure) => {
            onErrorIgnore(failure);
            return isAnswered ? EMPTY : of({ failure });
          }),
        );
        return answer$ ?? of(PENDING);
      };
      return news$.pipe(
        distinctUntilChanged(),
        switchMap(askAgain),
        tap((answer) => {
          last = answer;
        }),
      );
    },
    dependencies,
    PENDING as Answer<Value>,
  );
};

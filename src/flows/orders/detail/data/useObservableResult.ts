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
export interface ObservableResult<Value> {
  value?: Value;
  failure?: unknown;
}

const PENDING = {};

/**
 * The latest value of the stream that `ask` returns, or its error, for the caller to show in place. Stays empty if
 * `ask` returns undefined. A change of `refetchKey` calls `ask` again; the last value stays until a new one comes.
 */
export const useObservableResult = <Value>(
  ask: () => Observable<Value> | undefined,
  dependencies: DependencyList,
  refetchKey?: unknown,
) => {
  const refetchKey$ = useStableRef(() => new BehaviorSubject(refetchKey));
  // Must run before the subscription below: when `refetchKey` and a dependency change together, `ask` is then called
  // once.
  useLayoutEffect(() => refetchKey$.next(refetchKey), [refetchKey$, refetchKey]);
  const latestAsk = usePersistFn(ask);
  return useLocalObservable(
    () => {
      let last: ObservableResult<Value> = PENDING;
      const askAgain = (): Observable<ObservableResult<Value>> => {
        const hasValue = last.value !== undefined;
        const result$ = latestAsk()?.pipe(
          map((value) => ({ value })),
          catchError((failure) => {
            onErrorIgnore(failure);
            return hasValue ? EMPTY : of({ failure });
          }),
        );
        return result$ ?? of(PENDING);
      };
      return refetchKey$.pipe(
        distinctUntilChanged(),
        switchMap(askAgain),
        tap((result) => {
          last = result;
        }),
      );
    },
    dependencies,
    PENDING as ObservableResult<Value>,
  );
};

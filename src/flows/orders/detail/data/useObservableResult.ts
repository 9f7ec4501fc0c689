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
 * The latest value of the stream that `openStream` returns, or its error, for the caller to show in place. Stays empty
 * if `openStream` returns undefined. A change of `refetchKey` calls `openStream` again; the last value stays until a
 * new one comes.
 */
export const useObservableResult = <Value>(
  openStream: () => Observable<Value> | undefined,
  dependencies: DependencyList,
  refetchKey?: unknown,
) => {
  const refetchKey$ = useStableRef(() => new BehaviorSubject(refetchKey));
  // Must run before the subscription below: when `refetchKey` and a dependency change together, `openStream` is then
  // called once.
  useLayoutEffect(() => refetchKey$.next(refetchKey), [refetchKey$, refetchKey]);
  const latestOpenStream = usePersistFn(openStream);
  return useLocalObservable(
    () => {
      let last: ObservableResult<Value> = PENDING;
      const reopen = (): Observable<ObservableResult<Value>> => {
        const hasValue = last.value !== undefined;
        const result$ = latestOpenStream()?.pipe(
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
        switchMap(reopen),
        tap((result) => {
          last = result;
        }),
      );
    },
    dependencies,
    PENDING as ObservableResult<Value>,
  );
};

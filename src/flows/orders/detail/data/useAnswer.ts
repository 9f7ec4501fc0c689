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

/** With neither, it is still on its way. */
export interface Answer<Value> {
  value?: Value;
  failure?: unknown;
}

const PENDING = {};

/**
 * The latest value of a stream whose failure the caller shows in place. Without a stream nothing is asked.
 * Other `news` ask again: the last answer stands meanwhile, and stays when no new one comes.
 */
export const useAnswer = <Value>(
  ask: () => Observable<Value> | undefined,
  dependencies: DependencyList,
  news?: unknown,
) => {
  const news$ = useStableRef(() => new BehaviorSubject(news));
  // Before the first question below, which would be asked twice.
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

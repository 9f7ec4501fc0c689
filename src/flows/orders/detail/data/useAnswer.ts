import type { DependencyList } from 'react';
import { catchError, map, type Observable, of } from 'rxjs';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLocalObservable } from '@/services/observables/useLocalObservable';

/** With neither, it is still on its way. */
export interface Answer<Value> {
  value?: Value;
  failure?: unknown;
}

const PENDING = {};

/** The latest value of a stream whose failure the caller shows in place. Without a stream nothing is asked. */
export const useAnswer = <Value>(ask: () => Observable<Value> | undefined, dependencies: DependencyList) =>
  useLocalObservable(
    (): Observable<Answer<Value>> =>
      ask()?.pipe(
        map((value) => ({ value })),
        catchError((failure) => {
          onErrorIgnore(failure);
          return of({ failure });
        }),
      ) ?? of(PENDING),
    dependencies,
    PENDING as Answer<Value>,
  );

import type { DependencyList } from 'react';
import { NEVER, type Observable, switchMap } from 'rxjs';
import { useLocalObservable } from '@/services/observables/useLocalObservable';
import { useIsShouldHangUpObservableRerender$ } from './useIsShouldHangUpObservableRerender$';
import { useRxIgnoreFurtherErrors } from './useRxIgnoreFurtherErrors';

type Source<T> = Observable<T> | (() => Observable<T>);

/** The latest value of a row's stream. It doesn't change while another page covers the row. */
export function useAutoReFetchObservable<T>(source: Source<T>, inputs: DependencyList): T | undefined;
export function useAutoReFetchObservable<T>(source: Source<T>, inputs: DependencyList, initial: T): T;
export function useAutoReFetchObservable<T>(source: Source<T>, inputs: DependencyList, initial?: T) {
  const isHungUp$ = useIsShouldHangUpObservableRerender$();
  const ignoreFurtherErrors = useRxIgnoreFurtherErrors();
  return useLocalObservable(
    () => {
      const values$ = (typeof source === 'function' ? source() : source).pipe(ignoreFurtherErrors());
      return isHungUp$.pipe(switchMap((isHungUp) => (isHungUp ? NEVER : values$)));
    },
    [isHungUp$, ...inputs],
    initial,
  );
}

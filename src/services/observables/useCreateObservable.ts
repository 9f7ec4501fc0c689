import { type DependencyList, useLayoutEffect, useMemo } from 'react';
import { BehaviorSubject, type Observable } from 'rxjs';
import { useStableRef } from './useStableRef';

/** Creates a stream from inputs that change between renders. It stays the same object until a dependency changes. */
export const useCreateObservable = <T, Inputs>(
  factory: (inputs$: Observable<Inputs>) => Observable<T>,
  dependencies: DependencyList,
  inputs: Inputs,
): Observable<T> => {
  const inputs$ = useStableRef(() => new BehaviorSubject(inputs));
  useLayoutEffect(() => {
    if (inputs$.value !== inputs) inputs$.next(inputs);
  }, [inputs$, inputs]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the stream depends on
  return useMemo(() => factory(inputs$), dependencies);
};

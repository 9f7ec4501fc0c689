import { type DependencyList, useLayoutEffect, useState } from 'react';
import type { Observable } from 'rxjs';
import { useThrowErrorInReactLifecycle } from './useThrowErrorInReactLifecycle';

/** The latest value of a stream that belongs to this component alone. Until the stream emits, the initial value. */
export function useLocalObservable<T>(
  factory: () => Observable<T>,
  dependencies: DependencyList,
): T | undefined;
export function useLocalObservable<T, Initial>(
  factory: () => Observable<T>,
  dependencies: DependencyList,
  initial: Initial,
): T | Initial;
export function useLocalObservable<T>(
  factory: () => Observable<T>,
  dependencies: DependencyList,
  initial?: unknown,
) {
  const [value, setValue] = useState<unknown>(() => initial);
  const error = useThrowErrorInReactLifecycle();
  // A layout effect subscribes before the screen is painted, so that a value that is already available is shown
  // immediately.
  useLayoutEffect(() => {
    setValue(() => initial);
    const subscription = factory().subscribe({ next: (next) => setValue(() => next), error });
    return () => subscription.unsubscribe();
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names what the stream depends on
  }, dependencies);
  return value;
}

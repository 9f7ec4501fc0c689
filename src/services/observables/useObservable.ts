import { useSyncExternalStore } from 'react';
import { isObservable, type Observable, of } from 'rxjs';
import { ObservableResource } from './ObservableResource';
import { useObservableResourceHolder } from './useObservableResourceHolder';

type Source<T> = Observable<T> | (() => Observable<T>);
type Factory<T, Inputs> = (inputs$: Observable<Inputs>) => Observable<T>;

/**
 * Returns the latest value of the stream with this key. All components with the same key share one stream: only the
 * first one's source is used. Suspends until there is a value, unless there is an initial one.
 */
export function useObservable<T>(source: Source<T>, key: string, initial?: undefined): T;
export function useObservable<T, Initial>(
  source: Source<T>,
  key: string,
  initial: Initial,
): T | Exclude<Initial, undefined>;
export function useObservable<T, const Inputs extends readonly unknown[]>(
  factory: Factory<T, Inputs>,
  inputs: Inputs,
  key: string,
): T;
export function useObservable(
  source: Observable<unknown> | Factory<unknown, unknown>,
  keyOrInputs: string | readonly unknown[],
  initialOrKey?: unknown,
) {
  const [key, initial] =
    typeof keyOrInputs === 'string' ? [keyOrInputs, initialOrKey] : [String(initialOrKey), undefined];
  const resource = useObservableResourceHolder().getOrCreate(
    key,
    () => new ObservableResource(isObservable(source) ? source : source(of(keyOrInputs))),
  );
  const state = useSyncExternalStore(resource.subscribe, resource.reveal, resource.reveal);
  if (state.type === 'value') return state.value;
  if (state.type === 'error') throw state.error;
  if (initial === undefined) throw state.getPromise(); // Suspense waits for it
  return initial;
}

import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';
import { useStableRef } from '@/services/observables/useStableRef';

type Fn<Args extends unknown[], Result> = (...args: Args) => Result;

/** One function for the component's life that always runs the latest render's `fn`. */
export const usePersistFn = <Args extends unknown[], Result>(
  fn: Fn<Args, Result>,
  { decorator }: { decorator?: (stable: Fn<Args, Result>) => Fn<Args, Result> } = {},
): Fn<Args, Result> => {
  const latest = useAutoUpdatingRef(fn);
  return useStableRef(() => {
    const stable = (...args: Args) => latest.current(...args);
    return decorator ? decorator(stable) : stable;
  });
};

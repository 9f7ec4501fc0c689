import { useCallback, useEffect } from 'react';
import { Subject, throttleTime } from 'rxjs';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useStableRef } from '@/services/observables/useStableRef';

interface ThrottleOptions {
  leading?: boolean;
  /** The last call of a window runs when the window closes. */
  trailing?: boolean;
}

/** One function for the component's life that runs `fn` at most once in each window of so many milliseconds. */
export const useThrottleFn = <Args extends unknown[]>(
  fn: (...args: Args) => void,
  windowMs: number,
  { leading = true, trailing = false }: ThrottleOptions = {},
) => {
  const calls$ = useStableRef(() => new Subject<Args>());
  const run = usePersistFn(fn);
  useEffect(() => {
    const running = calls$
      .pipe(throttleTime(windowMs, undefined, { leading, trailing }))
      .subscribe((args) => run(...args));
    return () => running.unsubscribe();
  }, [calls$, run, windowMs, leading, trailing]);
  return useCallback((...args: Args) => calls$.next(args), [calls$]);
};

import { useCallback, useEffect } from 'react';
import { Subject, throttleTime } from 'rxjs';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useStableRef } from '@/services/observables/useStableRef';

interface ThrottleOptions {
  leading?: boolean;
  /** Also runs the last call of each interval, at the interval's end. */
  trailing?: boolean;
}

/** One function for the component's life, which runs `fn` at most once every `windowMs` ms. */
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

import { useEffect } from 'react';
import { NEVER, switchMap, take, timer } from 'rxjs';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useIsPageVisible$ } from './useIsPageVisible$';

/**
 * Calls `act` once, after the calling page has been visible for `ms` without a break. At first it may be covered by
 * another page or another app.
 */
export const useOnceInView = (act: () => unknown, ms = 0) => {
  const isVisible$ = useIsPageVisible$();
  const latest = usePersistFn(act);
  useEffect(() => {
    const seen$ = isVisible$.pipe(
      switchMap((isVisible) => (isVisible ? timer(ms) : NEVER)),
      take(1),
    );
    const waiting = seen$.subscribe(() => void latest());
    return () => waiting.unsubscribe();
  }, [isVisible$, latest, ms]);
};

import { useEffect } from 'react';
import { filter, interval, withLatestFrom } from 'rxjs';
import { useIsPageVisible$ } from '@/components/navigation/useIsPageVisible$';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { usePersistFn } from '@/services/async/usePersistFn';
import { REFRESH_TIME } from './refreshTime';

/**
 * Refreshes a row when its page comes back into view, when the app is back online or in the foreground, and regularly
 * while the page is visible.
 */
export const useRowCatchUp = (catchUp: () => unknown) => {
  const isVisible$ = useIsPageVisible$();
  const latest = usePersistFn(catchUp);
  useOnPageReturn(latest);
  useEffect(() => {
    const ticks = interval(REFRESH_TIME).pipe(
      withLatestFrom(isVisible$),
      filter(([, isVisible]) => isVisible),
    );
    const refreshing = ticks.subscribe(() => void latest());
    return () => refreshing.unsubscribe();
  }, [isVisible$, latest]);
};

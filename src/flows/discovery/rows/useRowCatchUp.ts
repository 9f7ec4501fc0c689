import { useEffect } from 'react';
import { filter, interval, withLatestFrom } from 'rxjs';
import { useIsPageVisible$ } from '@/components/navigation/useIsPageVisible$';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { NEXT_TRY } from '@/services/async/untilAnswered';
import { usePersistFn } from '@/services/async/usePersistFn';
import { REFRESH_TIME } from './refreshTime';

/**
 * Refreshes a row when its page comes back into view, when the app is back online or in the foreground, and regularly
 * while the page is visible. A row that has failed to load is refreshed more often.
 */
export const useRowCatchUp = (catchUp: () => unknown, hasFailed = false) => {
  const isVisible$ = useIsPageVisible$();
  const latest = usePersistFn(catchUp);
  useOnPageReturn(latest);
  useEffect(() => {
    const ticks = interval(hasFailed ? NEXT_TRY : REFRESH_TIME).pipe(
      withLatestFrom(isVisible$),
      filter(([, isVisible]) => isVisible),
    );
    const refreshing = ticks.subscribe(() => void latest());
    return () => refreshing.unsubscribe();
  }, [isVisible$, latest, hasFailed]);
};

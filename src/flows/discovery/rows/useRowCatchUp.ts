import { useEffect } from 'react';
import { filter, interval, withLatestFrom } from 'rxjs';
import { useIsPageVisible$ } from '@/components/navigation/useIsPageVisible$';
import { useOnPageReturn } from '@/components/navigation/useOnPageReturn';
import { usePersistFn } from '@/services/async/usePersistFn';
import { REFRESH_TIME } from './refreshTime';

/** For a row that loads by itself: it catches up when its page returns, after each break, and regularly in view. */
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

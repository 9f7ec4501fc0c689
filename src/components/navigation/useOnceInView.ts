import { useEffect } from 'react';
import { filter, take } from 'rxjs';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useIsPageVisible$ } from './useIsPageVisible$';

/** Acts once, as soon as the user can see the calling page: it may open beneath another one, or behind another app. */
export const useOnceInView = (act: () => unknown) => {
  const isVisible$ = useIsPageVisible$();
  const latest = usePersistFn(act);
  useEffect(() => {
    const waiting = isVisible$.pipe(filter(Boolean), take(1)).subscribe(() => void latest());
    return () => waiting.unsubscribe();
  }, [isVisible$, latest]);
};

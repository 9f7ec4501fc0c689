import { useEffect } from 'react';
import { filter, merge, skip, withLatestFrom } from 'rxjs';
import { backInTouch$ } from '@/services/async/backInTouch$';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useIsPageFocused$ } from './useIsPageFocused$';

/** Catches up when the page comes back into view, and when the app may have missed something under a page in view. */
export const useOnPageReturn = (catchUp: () => unknown) => {
  const isFocused$ = useIsPageFocused$();
  const latest = usePersistFn(catchUp);
  useEffect(() => {
    const missed$ = backInTouch$.pipe(
      withLatestFrom(isFocused$),
      filter(([, isFocused]) => isFocused),
    );
    const returns = merge(isFocused$.pipe(skip(1), filter(Boolean)), missed$).subscribe(() => void latest());
    return () => returns.unsubscribe();
  }, [isFocused$, latest]);
};

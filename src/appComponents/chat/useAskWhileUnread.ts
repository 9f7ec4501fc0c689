import { useEffect } from 'react';
import { interval, NEVER, switchMap } from 'rxjs';
import { useIsPageVisible$ } from '@/components/navigation/useIsPageVisible$';
import { usePersistFn } from '@/services/async/usePersistFn';

const PAUSE = 60_000;

/** The gateway doesn't tell what the user reads in another window. `ask` learns of it as long as a dot is in view. */
export const useAskWhileUnread = (isUnread: boolean, ask: () => unknown) => {
  const isVisible$ = useIsPageVisible$();
  const latest = usePersistFn(ask);
  useEffect(() => {
    if (!isUnread) return;
    const asking = isVisible$
      .pipe(switchMap((isVisible) => (isVisible ? interval(PAUSE) : NEVER)))
      .subscribe(() => void latest());
    return () => asking.unsubscribe();
  }, [isUnread, isVisible$, latest]);
};

import { useEffect } from 'react';
import { interval, NEVER, switchMap } from 'rxjs';
import { useIsPageVisible$ } from '@/components/navigation/useIsPageVisible$';
import { usePersistFn } from '@/services/async/usePersistFn';

const PAUSE = 60_000;

/**
 * Calls `poll` every minute while there are unread messages and the page is visible: the gateway sends no event when
 * the user reads them in another window.
 */
export const usePollWhileUnread = (isUnread: boolean, poll: () => unknown) => {
  const isVisible$ = useIsPageVisible$();
  const latest = usePersistFn(poll);
  useEffect(() => {
    if (!isUnread) return;
    const polling = isVisible$
      .pipe(switchMap((isVisible) => (isVisible ? interval(PAUSE) : NEVER)))
      .subscribe(() => void latest());
    return () => polling.unsubscribe();
  }, [isUnread, isVisible$, latest]);
};

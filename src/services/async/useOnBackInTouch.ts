import { useEffect } from 'react';
import { backInTouch$ } from './backInTouch$';
import { usePersistFn } from './usePersistFn';

/** Calls `catchUp` each time the app may have missed updates, for example to reload data that was fetched once. */
export const useOnBackInTouch = (catchUp: () => unknown) => {
  const latest = usePersistFn(catchUp);
  useEffect(() => {
    const following = backInTouch$.subscribe(() => void latest());
    return () => following.unsubscribe();
  }, [latest]);
};

import { useEffect } from 'react';
import { backInTouch$ } from './backInTouch$';
import { usePersistFn } from './usePersistFn';

/** Catches up on what was fetched once, each time the app may have missed something. */
export const useOnBackInTouch = (catchUp: () => unknown) => {
  const latest = usePersistFn(catchUp);
  useEffect(() => {
    const following = backInTouch$.subscribe(() => void latest());
    return () => following.unsubscribe();
  }, [latest]);
};

import { type PropsWithChildren, useEffect } from 'react';
import { useClearGuestUser } from './useClearGuestUser';

/** Only a new start of the app counts, not a return from a crash page. */
let isDone = false;

/** A guest's account lasts for one visit to a product: whoever closed the app on that page starts without it. */
export const EnsureGuestUserCleared = ({ children }: PropsWithChildren) => {
  const clear = useClearGuestUser();
  useEffect(() => {
    if (isDone) return;
    isDone = true;
    void clear();
  }, [clear]);
  return children;
};

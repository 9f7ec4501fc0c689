import { useEffect } from 'react';
import { filter } from 'rxjs';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onboardingHasCompletion$ } from './onboardingHasCompletion$';

/** Calls back at once if a sign-up or sign-in was completed earlier on this installation, and after each later one. */
export const useOnOnboardingCompleted = (callback: () => void) => {
  const run = usePersistFn(callback);
  useEffect(() => {
    const following = onboardingHasCompletion$.pipe(filter(Boolean)).subscribe(() => run());
    return () => following.unsubscribe();
  }, [run]);
};

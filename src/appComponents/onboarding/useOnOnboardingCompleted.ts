import { useEffect } from 'react';
import { filter } from 'rxjs';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onboardingHasCompletion$ } from './onboardingHasCompletion$';

/** Runs at once where a sign-up was completed before, and whenever one is. */
export const useOnOnboardingCompleted = (callback: () => void) => {
  const run = usePersistFn(callback);
  useEffect(() => {
    const following = onboardingHasCompletion$.pipe(filter(Boolean)).subscribe(() => run());
    return () => following.unsubscribe();
  }, [run]);
};

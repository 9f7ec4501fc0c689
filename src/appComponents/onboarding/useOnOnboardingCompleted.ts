import { useEffect } from 'react';
import { filter } from 'rxjs';
import { usePersistFn } from '@/services/async/usePersistFn';
import { onboardingHasCompletion$ } from './onboardingHasCompletion$';

/** Calls back immediately if a sign-up or sign-in was completed before on this installation, and after each new one. */
export const useOnOnboardingCompleted = (callback: () => void) => {
  const run = usePersistFn(callback);
  useEffect(() => {
    const following = onboardingHasCompletion$.pipe(filter(Boolean)).subscribe(() => run());
    return () => following.unsubscribe();
  }, [run]);
};

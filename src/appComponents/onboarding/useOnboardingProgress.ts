import { useAppContext } from '@/appComponents/AppContext';
import type { RootNavigation } from '@/components/navigation/routes';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { onboardingHasCompletion$ } from './onboardingHasCompletion$';
import { onboardingProgress$, progressDebug, updateOnboardingProgress } from './onboardingProgress$';

const goHome = (navigation: RootNavigation) => {
  if (navigation.canGoBack()) navigation.popToTop();
  navigation.replace('home');
};

export const useOnboardingProgress = () => {
  const { onboardingCompletionHandler } = useAppContext();
  const [progress] = useBehaviorSubject(onboardingProgress$);
  /** Ends the sign-up, or a sign-in: whoever asked for it goes on, everybody else goes home. */
  const complete = usePersistFn((navigation: RootNavigation) => {
    progressDebug('completed');
    (onboardingCompletionHandler.current ?? goHome)(navigation);
    updateOnboardingProgress(null);
    onboardingHasCompletion$.next(true);
    onboardingCompletionHandler.current = undefined;
  });
  return { progress, updateProgress: updateOnboardingProgress, complete };
};

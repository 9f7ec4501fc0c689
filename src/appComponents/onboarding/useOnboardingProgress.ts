import { useAppContext } from '@/appComponents/AppContext';
import type { RootNavigation } from '@/components/navigation/routes';
import { useRootNavigation } from '@/components/navigation/useRootNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { onboardingHasCompletion$ } from './onboardingHasCompletion$';
import { onboardingProgress$, progressDebug, updateOnboardingProgress } from './onboardingProgress$';

const goHome = (rootStack: RootNavigation) => {
  if (rootStack.canGoBack()) rootStack.popToTop();
  rootStack.replace('home');
};

export const useOnboardingProgress = () => {
  const { onboardingCompletionHandler } = useAppContext();
  const rootStack = useRootNavigation();
  const [progress] = useBehaviorSubject(onboardingProgress$);
  /** Ends a sign-up or sign-in: calls `onboardingCompletionHandler` if it is set, or else opens the home page. */
  const complete = usePersistFn((navigation: RootNavigation) => {
    progressDebug('completed');
    const { current: onDone } = onboardingCompletionHandler;
    if (onDone) onDone(navigation);
    else goHome(rootStack);
    updateOnboardingProgress(null);
    onboardingHasCompletion$.next(true);
    onboardingCompletionHandler.current = undefined;
  });
  return { progress, updateProgress: updateOnboardingProgress, complete };
};

import { useEffect } from 'react';
import type { SellerOnboardingParams } from '@/components/navigation/routes';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { usePersistFn } from '@/services/async/usePersistFn';
import { useSellerOnboardingContext } from './SellerOnboardingContext';

export const usePresentSellerOnboarding = () => {
  const navigation = useAppModalNavigation();
  return usePersistFn((options: SellerOnboardingParams = {}) =>
    navigation.push('_sellerOnboarding', { dismissible: options.canGoBack !== false, ...options }),
  );
};

/** Opens the checklist each time that it becomes due. */
export const usePresentSellerOnboardingWhenNeeded = () => {
  const { shouldPresent, forceCompletionBeforeProceeding: isForced } = useSellerOnboardingContext();
  const presentWith = usePresentSellerOnboarding();
  const present = usePersistFn(() => presentWith({ canGoBack: !isForced, canSkip: !isForced }));
  useEffect(() => {
    if (shouldPresent) present();
  }, [shouldPresent, present]);
};

interface GateOptions extends SellerOnboardingParams {
  decorator?: (callback: () => void) => () => void;
}

/** Puts the checklist, while it is due, before a seller's action. Who backs out of it does not get to the action. */
export const useCallbackWithPresentSellerOnboardingWhenNeeded = (
  action: () => unknown,
  { decorator, onContinue, ...options }: GateOptions = {},
) => {
  const { shouldPresent } = useSellerOnboardingContext();
  const present = usePresentSellerOnboarding();
  const run = usePersistFn(action);
  return usePersistFn(
    () => {
      if (!shouldPresent) return void run();
      present({
        ...options,
        onContinue: (completed) => {
          run();
          onContinue?.(completed);
        },
      });
    },
    { decorator },
  );
};

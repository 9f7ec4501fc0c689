import { useIsFocused, useNavigationState } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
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

/** In ms. The main page opens a link that waited for it within this time. */
const SETTLED_AFTER = 1500;

/** Opens the checklist each time that it becomes due, once the page that calls this is in front. */
export const usePresentSellerOnboardingWhenNeeded = () => {
  const { shouldPresent, forceCompletionBeforeProceeding: isForced } = useSellerOnboardingContext();
  const presentWith = usePresentSellerOnboarding();
  const present = usePersistFn(() => presentWith({ canGoBack: !isForced, canSkip: !isForced }));
  const isInFront = useIsFocused();
  // A message or the seller's own action may have opened it before. Who must complete it gets it here all the same.
  const isOpen = useNavigationState(({ routes }) => routes.some(({ name }) => name === '_sellerOnboarding'));
  const hasOpened = useRef(false);
  useEffect(() => {
    if (!shouldPresent) hasOpened.current = false;
    else if (isOpen && !isForced) hasOpened.current = true;
    if (!shouldPresent || !isInFront || hasOpened.current) return;
    const timer = setTimeout(() => {
      hasOpened.current = true;
      present();
    }, SETTLED_AFTER);
    return () => clearTimeout(timer);
  }, [shouldPresent, isForced, isInFront, isOpen, present]);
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

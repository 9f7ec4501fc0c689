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

/** In ms. Delays the checklist, so that the main page can first open a link that had to wait for the sign-in. */
const SETTLED_AFTER = 1500;

/** Opens the checklist each time that it becomes due, once the page that calls this is in front. */
export const usePresentSellerOnboardingWhenNeeded = () => {
  const { shouldPresent, forceCompletionBeforeProceeding: isForced } = useSellerOnboardingContext();
  const presentWith = usePresentSellerOnboarding();
  const present = usePersistFn(() => presentWith({ canGoBack: !isForced, canSkip: !isForced }));
  const isInFront = useIsFocused();
  // A push message or the seller may already have opened the checklist. If it is mandatory, it opens here anyway.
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

/** Wraps a seller's action. While the checklist is due, it opens first, and leaving it cancels the action. */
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

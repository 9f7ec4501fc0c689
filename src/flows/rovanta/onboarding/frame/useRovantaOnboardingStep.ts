/*
 * Ties a page to the flow by focus rather than by mounting, as pages further down the stack stay
 * mounted. Unsubscribing on blur keeps them from answering goBack$ too, which could go back more
 * than one page for a single press.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useRovantaOnboardingContext } from '@/flows/rovanta/onboarding/RovantaOnboardingContext';
import type { RovantaOnboardingStep } from '@/flows/rovanta/onboarding/rovantaOnboardingSteps';
import { useRovantaOnboardingNavigation } from '@/flows/rovanta/onboarding/useRovantaOnboardingNavigation';

/** While the caller's page is in front, sets the flow's step and handles the header's back arrow. */
export const useRovantaOnboardingStep = (step: RovantaOnboardingStep) => {
  const { currentStep$, goBack$ } = useRovantaOnboardingContext();
  const navigation = useRovantaOnboardingNavigation();
  // Without useCallback the effect would be torn down and run again after each render.
  useFocusEffect(
    useCallback(() => {
      if (currentStep$.value !== step) currentStep$.next(step);
      const listening = goBack$.subscribe(() => navigation.goBack());
      return () => listening.unsubscribe();
    }, [step, currentStep$, goBack$, navigation]),
  );
};

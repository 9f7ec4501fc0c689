import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { onboardingHasCompletion$ } from './onboardingHasCompletion$';

/** Undefined until storage has answered. */
export const useOnboardingHasCompletion = () => useBehaviorSubject(onboardingHasCompletion$)[0];

import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { onboardingHasCompletion$ } from './onboardingHasCompletion$';

/** Whether a sign-up or sign-in was ever completed on this installation; undefined until the storage has been read. */
export const useOnboardingHasCompletion = () => useBehaviorSubject(onboardingHasCompletion$)[0];

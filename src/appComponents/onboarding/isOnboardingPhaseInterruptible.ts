import type { OnboardingPhase } from './OnboardingProgress';

/** Whether the user can quit the sign-up here: the account already works, and the next launch opens the home page. */
export const isOnboardingPhaseInterruptible = (type: OnboardingPhase['type']) => type === 'extra-info';

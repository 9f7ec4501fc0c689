import type { OnboardingPhase } from './OnboardingProgress';

/** Whoever stops here has an account that works, and is not sent back into the sign-up at the next launch. */
export const isOnboardingPhaseInterruptible = (type: OnboardingPhase['type']) => type === 'extra-info';

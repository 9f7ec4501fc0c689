import { makeDebug } from '@/services/debug';
import AppStorage, { Key } from '@/services/storage/AppStorage';
import type { OnboardingPhase, OnboardingProgress } from './OnboardingProgress';

export const progressDebug = makeDebug('app:onboarding-v2:progress-tracking');

/** The page of the sign-up that was opened last. A logout keeps it. */
export const onboardingProgress$ = AppStorage.behaviorSubject$<OnboardingProgress>(Key.NewOnboardingProgress);

export const updateOnboardingProgress = (phase?: OnboardingPhase | null) => {
  progressDebug('progress: %o', phase);
  onboardingProgress$.next(phase ? { version: '1.0', phase } : null);
};

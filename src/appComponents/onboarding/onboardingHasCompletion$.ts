import AppStorage, { Key } from '@/services/storage/AppStorage';

/** True once any user has completed the `onboarding` page on this installation. It is never reset. */
export const onboardingHasCompletion$ = AppStorage.behaviorSubject$<true>(Key.NewOnboardingHasCompletion);

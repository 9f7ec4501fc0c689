import AppStorage, { Key } from '@/services/storage/AppStorage';

/** True for good once anybody has signed up or in on this install. */
export const onboardingHasCompletion$ = AppStorage.behaviorSubject$<true>(Key.NewOnboardingHasCompletion);

import { BehaviorSubject } from 'rxjs';

/** The payload of an "onboardingPush" notification. Push payloads are texts: `test` is "true" for a test post. */
export type ContinuousOnboardingNotification = { id: string; test?: string };

/** Passes a pushed onboarding post to its presenter, which empties the subject when it takes the post. */
export const continuousOnboardingNotification$ = new BehaviorSubject<
  ContinuousOnboardingNotification | undefined
>(undefined);

import { createContext } from 'react';
import { BehaviorSubject } from 'rxjs';
import { noop } from '@/domain/basics/noop';
import type { OnboardingProgress } from './OnboardingProgress';
import { emptySignUpData, type SignUpData } from './signUpData';

interface OnboardingContextValue {
  /** Whether users must sign in to use the app. */
  authenticationRequired: boolean;
  /** The user who was signed in when the app started; `reset` replaces it with the current user. */
  initialUserId: string | undefined;
  /** The page that an unfinished sign-up had reached when the app started; null if there is none. */
  initialProgress: OnboardingProgress | null;
  userData$: BehaviorSubject<SignUpData>;
  /** Discards the sign-up data and progress of the user who has just signed out. */
  reset(): void;
}

export const OnboardingContext = createContext<OnboardingContextValue>({
  authenticationRequired: false,
  initialUserId: undefined,
  initialProgress: null,
  userData$: new BehaviorSubject(emptySignUpData),
  reset: noop,
});

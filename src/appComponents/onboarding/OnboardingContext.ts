import { createContext } from 'react';
import { BehaviorSubject } from 'rxjs';
import { noop } from '@/domain/basics/noop';
import type { OnboardingProgress } from './OnboardingProgress';
import { emptySignUpData, type SignUpData } from './signUpData';

interface OnboardingContextValue {
  /** Nobody may look around without signing in. */
  authenticationRequired: boolean;
  /** Who was signed in when the app started. */
  initialUserId: string | undefined;
  /** Where the launch goes on in the sign-up; null at its beginning, or where there is none. */
  initialProgress: OnboardingProgress | null;
  userData$: BehaviorSubject<SignUpData>;
  /** Forgets how far the user who left had come. */
  reset(): void;
}

export const OnboardingContext = createContext<OnboardingContextValue>({
  authenticationRequired: false,
  initialUserId: undefined,
  initialProgress: null,
  userData$: new BehaviorSubject(emptySignUpData),
  reset: noop,
});

import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';
import { BehaviorSubject } from 'rxjs';
import { useObservable } from '@/services/observables/useObservable';
import { currentUserId } from '@/services/session/currentUserId';
import { authenticationRequired$ } from './authenticationRequired$';
import { OnboardingContext } from './OnboardingContext';
import type { OnboardingProgress } from './OnboardingProgress';
import { progressToResume } from './progressToResume';
import { emptySignUpData } from './signUpData';

/** Renders its children once it is known which page the app opens with. */
export const OnboardingContextProvider = ({ children }: PropsWithChildren) => {
  const authenticationRequired = useObservable(authenticationRequired$, 'authentication-required');
  const [initialUserId, setInitialUserId] = useState(currentUserId);
  const [initialProgress, setInitialProgress] = useState<OnboardingProgress | null>();
  const [userData$] = useState(() => new BehaviorSubject(emptySignUpData));

  const isSettled = initialProgress !== undefined;
  useEffect(() => {
    if (isSettled) return;
    if (authenticationRequired) void progressToResume(initialUserId).then(setInitialProgress);
    else setInitialProgress(null);
  }, [isSettled, authenticationRequired, initialUserId]);

  const value = useMemo(
    () => ({
      authenticationRequired,
      initialUserId,
      initialProgress: initialProgress ?? null,
      userData$,
      reset: () => {
        setInitialUserId(currentUserId());
        setInitialProgress(null);
        userData$.next(emptySignUpData);
      },
    }),
    [authenticationRequired, initialUserId, initialProgress, userData$],
  );
  if (authenticationRequired && !isSettled) return null;
  return <OnboardingContext value={value}>{children}</OnboardingContext>;
};

import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { OnboardingPhase } from './OnboardingProgress';
import { onboardingProgress$, progressDebug, updateOnboardingProgress } from './onboardingProgress$';

/** Stores the calling page as the sign-up's progress, and restores the previous page when the user goes back. */
export const useBeginOnboardingPhase = (phase: OnboardingPhase) => {
  const navigation = useNavigation();
  const [{ own, before }] = useState(() => ({ own: phase, before: onboardingProgress$.value?.phase }));
  useEffect(() => {
    progressDebug('begin %s: %s', own.type, own.step);
    updateOnboardingProgress(own);
    // Also called when another page replaces this one. That page then stores its own progress.
    return navigation.addListener('beforeRemove', () => {
      progressDebug('back from %s: %s', own.type, own.step);
      updateOnboardingProgress(before);
    });
  }, [navigation, own, before]);
};

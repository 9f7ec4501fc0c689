import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { OnboardingPhase } from './OnboardingProgress';
import { onboardingProgress$, progressDebug, updateOnboardingProgress } from './onboardingProgress$';

/** Stores the calling page as the one to go on from, and the page before it again when it is left. */
export const useBeginOnboardingPhase = (phase: OnboardingPhase) => {
  const navigation = useNavigation();
  const [{ own, before }] = useState(() => ({ own: phase, before: onboardingProgress$.value?.phase }));
  useEffect(() => {
    progressDebug('begin %s: %s', own.type, own.step);
    updateOnboardingProgress(own);
    // A page that takes this one's place stores itself afterwards.
    return navigation.addListener('beforeRemove', () => {
      progressDebug('back from %s: %s', own.type, own.step);
      updateOnboardingProgress(before);
    });
  }, [navigation, own, before]);
};

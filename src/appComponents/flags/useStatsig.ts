import { useEffect } from 'react';
import { combineLatest, startWith } from 'rxjs';
import { OnboardingStateManager } from '@/appComponents/onboarding/OnboardingStateManager';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { flagClient } from '@/services/flags/flagClient';
import { type FlagUser, flagUserOf, initStatsigUser$ } from '@/services/flags/flagUsers';
import { StatsigState$, StatsigUser$ } from '@/services/flags/StatsigState$';
import { currentUserProfile$ } from '@/services/session/currentUserProfile$';

/** Loads the flags of another user. Doesn't call `onSwitched` if yet another user has replaced this one meanwhile. */
const switchTo = async (user: FlagUser, onSwitched: () => void) => {
  StatsigUser$.next(user);
  await flagClient.updateUser(user);
  if (StatsigUser$.value === user) onSwitched();
};

/** Loads the feature flags for the signed-in user, or else for this device. Called once, at the app's root. */
export const useStatsig = () => {
  useEffect(() => {
    const onboarding = OnboardingStateManager.shared;
    const users$ = combineLatest([currentUserProfile$, initStatsigUser$.pipe(startWith(undefined))]);
    const following = users$.subscribe({
      next: ([profile, installationUser]) => {
        if (!profile) {
          onboarding.statsigReadyForUserWithProfile(false);
          if (installationUser && StatsigUser$.value !== installationUser)
            switchTo(installationUser, () => StatsigState$.next('InitializationFinish')).catch(onErrorIgnore);
        } else if (profile.id !== StatsigUser$.value.userID)
          switchTo(flagUserOf(profile), () => {
            onboarding.statsigReadyForUserWithProfile(true);
            StatsigState$.next('UpdateUserFinish');
          }).catch(onErrorIgnore);
      },
      error: onErrorIgnore,
    });
    return () => following.unsubscribe();
  }, []);
};

import { type ComponentType, useEffect } from 'react';
import { useOnboardingNavigation } from '@/flows/onboarding/navigator/useOnboardingNavigation';
import { currentUserId } from '@/services/session/currentUserId';

/** Ids of the users who have submitted their name, e-mail and user name since the app was opened. */
const submitted = new Set<string | undefined>();
export const rememberSubmission = () => submitted.add(currentUserId());

const GoOn = () => {
  const navigation = useOnboardingNavigation();
  useEffect(() => {
    if (navigation.isFocused()) navigation.reset({ index: 0, routes: [{ name: '_inviteCode' }] });
  }, [navigation]);
  return null;
};

/**
 * Shows `Page` only until its answers are submitted. If the browser's Back leads to it later, goes on to the invite
 * code.
 */
export const skipOnceSubmitted = (Page: ComponentType) => () =>
  submitted.has(currentUserId()) ? <GoOn /> : <Page />;

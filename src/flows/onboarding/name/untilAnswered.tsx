import { type ComponentType, useEffect } from 'react';
import { useOnboardingNavigation } from '@/flows/onboarding/navigator/useOnboardingNavigation';
import { currentUserId } from '@/services/session/currentUserId';

/** Who has sent their name, e-mail and user name since the app was opened. */
const answered = new Set<string | undefined>();
export const rememberAnswers = () => answered.add(currentUserId());

const GoOn = () => {
  const navigation = useOnboardingNavigation();
  useEffect(() => {
    if (navigation.isFocused()) navigation.reset({ index: 0, routes: [{ name: '_inviteCode' }] });
  }, [navigation]);
  return null;
};

/** A browser's Back brings up even a page whose answers have been sent: then the sign-up goes on behind it. */
export const untilAnswered = (Page: ComponentType) => () =>
  answered.has(currentUserId()) ? <GoOn /> : <Page />;

import { filter, firstValueFrom } from 'rxjs';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { makeDebug } from '@/services/debug';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { logout } from '@/services/session/logout';
import { onboardingProgress$, updateOnboardingProgress } from './onboardingProgress$';

const debug = makeDebug('app:onboarding:context');

/** Only this device's own copy is asked: a launch never waits for the server. */
const isKnownWithoutProfile = async (uid: string) => {
  try {
    return !(await userProfileDoc(uid).get({ source: 'cache' })).exists;
  } catch (failure) {
    onErrorIgnore(failure);
    return false;
  }
};

/** Where a launch goes on, for the user who is signed in then. Whoever got no profile yet starts anew. */
export const progressToResume = async (uid: string | undefined) => {
  const stored = await firstValueFrom(onboardingProgress$.pipe(filter((progress) => progress !== undefined)));
  const isSigningIn = !stored || stored.phase.type === 'auth';
  debug('user %s, stored progress %o', uid, stored);
  if (uid && isSigningIn && (await isKnownWithoutProfile(uid))) {
    debug('no profile: log out');
    await logout().catch(onErrorIgnore);
  }
  if (stored?.phase.type === 'extra-info') {
    updateOnboardingProgress(null);
    AnalyticEvents.default.newOnboardingSignupCompleted({ type: 'resumed' });
  }
  return stored;
};

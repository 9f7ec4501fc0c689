import { filter, firstValueFrom } from 'rxjs';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { makeDebug } from '@/services/debug';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { userProfileDoc } from '@/services/profiles/userProfileDoc';
import { logout } from '@/services/session/logout';
import { onboardingProgress$, updateOnboardingProgress } from './onboardingProgress$';

const debug = makeDebug('app:onboarding:context');

/** Whether the local cache shows that the user has no profile. Asking the server could hold up the launch. */
const isKnownWithoutProfile = async (uid: string) => {
  try {
    return !(await userProfileDoc(uid).get({ source: 'cache' })).exists;
  } catch (failure) {
    onErrorIgnore(failure);
    return false;
  }
};

/**
 * The stored sign-up progress, at which the launch resumes. Signs out a user who has no profile yet, unless the
 * progress is already past the sign-in.
 */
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

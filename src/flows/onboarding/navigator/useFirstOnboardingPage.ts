import { useEffect, useState } from 'react';
import type { OnboardingPhase } from '@/appComponents/onboarding/OnboardingProgress';
import { useOnboardingContext } from '@/appComponents/onboarding/useOnboardingContext';
import { useOnboardingProgress } from '@/appComponents/onboarding/useOnboardingProgress';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useLogout } from '@/services/session/useLogout';
import type { OnboardingParamList } from './OnboardingParamList';

const debug = makeDebug('onboarding:loading-page', isDebugEnabled('onboarding'));

type PageName = keyof OnboardingParamList;

/** An interrupted sign-up is resumed only the first time that these pages open after the app's start. */
let hasStarted = false;

const extraPages: Partial<Record<OnboardingPhase['step'], PageName>> = {
  'invite-code': '_inviteCode',
  avatar: '_avatar',
};
const arrivals = {
  auth: { toPhase: 'auth', toStep: 'phone' },
  'basic-info': { toPhase: 'basic-info', toStep: 'name-info' },
  'extra-info': { toPhase: 'completed', toStep: undefined },
};

/** The page that the sign-up opens with; undefined until it is known. */
export const useFirstOnboardingPage = (initialRouteName: string | undefined) => {
  // The name may come from the browser's URL: allow no other page.
  const requested = initialRouteName === '_phoneNumber' ? initialRouteName : '_gettingStarted';
  const { initialUserId, initialProgress } = useOnboardingContext();
  const { complete } = useOnboardingProgress();
  const navigation = useAppModalNavigation();
  const logout = useLogout();
  const [page, setPage] = useState<PageName | undefined>(
    hasStarted || !initialUserId || !initialProgress ? requested : undefined,
  );

  const pageToResume = async ({ type, step }: OnboardingPhase) => {
    if (type === 'basic-info') return '_nameInfo';
    if (type === 'extra-info') return extraPages[step];
    await logout().catch(onErrorIgnore);
    return '_gettingStarted';
  };
  const start = usePersistFn(async () => {
    if (hasStarted) return;
    const phase = initialProgress?.phase;
    const first = page ?? (phase && (await pageToResume(phase)));
    debug('stored phase %o, first page %s', phase, first);
    hasStarted = true;
    if (phase)
      AnalyticEvents.default.newOnboardingResumed({
        fromPhase: phase.type,
        fromStep: phase.step,
        ...arrivals[phase.type],
      });
    if (first) setPage(first);
    else complete(navigation);
  });
  useEffect(() => void start(), [start]);
  return page;
};

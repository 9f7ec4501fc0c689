import { useEffect, useRef } from 'react';
import { useIsLoginPresentationSuppressed } from '@/appComponents/login/useIsLoginPresentationSuppressed';
import { useLogin } from '@/appComponents/login/useLogin';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { useHasGone } from '@/services/async/useHasGone';
import { usePersistFn } from '@/services/async/usePersistFn';
import { isDebugEnabled, makeDebug } from '@/services/debug';
import { isCurrentUserAnonymous } from '@/services/session/isCurrentUserAnonymous';

const debug = makeDebug('login-reminder', isDebugEnabled('loginReminder'));

interface GlobalLoginReminderImplProps {
  /** The highest number of reminders; 0 means no limit. */
  maxCount: number;
  /** Delays before the first reminder and between the others, in ms. */
  initialDelay: number;
  interval: number;
}

export const GlobalLoginReminderImpl = ({
  maxCount,
  initialDelay,
  interval,
}: GlobalLoginReminderImplProps) => {
  const isSuppressed = useIsLoginPresentationSuppressed();
  const { login } = useLogin({
    onLogin: (linkId) => AnalyticEvents.default.appLoginReminderShown({ linkId }),
    onLoggedIn: (linkId) => AnalyticEvents.default.appLoginReminderActionTaken({ linkId }),
  });
  const count = useRef(0);
  const wasSuppressed = useRef(isSuppressed);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hasGone = useHasGone();

  const schedule = usePersistFn((delay: number) => {
    if (maxCount > 0 && count.current >= maxCount) return debug('max login remind exceeded, end');
    clearTimeout(timer.current);
    timer.current = setTimeout(remind, delay);
    const which = count.current === 0 ? 'initial' : 'next';
    debug('scheduled %s remind in %ds, (%d of %d)', which, delay / 1000, count.current + 1, maxCount);
  });
  const remind = usePersistFn(async () => {
    count.current += 1;
    clearTimeout(timer.current);
    debug('begin login flow... ');
    await login({ proactively: false });
    const isStillAnonymous = await isCurrentUserAnonymous();
    debug(isStillAnonymous ? 'login canceled' : 'login successful');
    if (isStillAnonymous && !hasGone.current) schedule(interval);
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new limit starts the delay again
  useEffect(() => {
    if (isSuppressed) {
      wasSuppressed.current = true;
      return debug('login presentation suppressed temporarily!');
    }
    if (wasSuppressed.current) debug('log presentation resumed');
    wasSuppressed.current = false;
    schedule(count.current === 0 ? initialDelay : interval);
    return () => {
      clearTimeout(timer.current);
      debug('next remind canceled');
    };
  }, [initialDelay, interval, maxCount, isSuppressed, schedule]);
  return null;
};

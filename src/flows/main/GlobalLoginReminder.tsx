import { isDebugEnabled, makeDebug } from '@/services/debug';
import { getInitialPath } from '@/services/linking/initialUrlState';
import { usePublicConfig } from '@/services/publicConfig/usePublicConfig';
import { useIsAnonymousUser } from '@/services/session/useIsAnonymousUser';
import { GlobalLoginReminderImpl } from './GlobalLoginReminderImpl';

const debug = makeDebug('login-reminder', isDebugEnabled('loginReminder'));

/** Asks visitors who came to the home page, not to a link's page, to sign in. The remote config sets the timing. */
export const GlobalLoginReminder = () => {
  const auth = usePublicConfig().auth ?? {};
  const isAnonymousUser = useIsAnonymousUser();
  const initialPath = getInitialPath()?.split('?')[0] ?? '';
  const isHomeLanding = initialPath === '' || initialPath === '/';
  const { login_remind_enabled } = auth;
  if (!isAnonymousUser || !isHomeLanding || login_remind_enabled === false) {
    debug('login reminder is off: %O', {
      initialPath,
      isHomeLanding,
      isAnonymousUser,
      login_remind_enabled,
    });
    return null;
  }
  const settings = {
    maxCount: Math.max(0, auth.login_remind_max_count ?? 100),
    initialDelay: auth.initial_login_remind_delay ?? 30_000,
    interval: auth.recurrent_login_remind_interval || 900_000,
  };
  debug('login reminder is on: %O', { initialPath, ...settings });
  return <GlobalLoginReminderImpl {...settings} />;
};

import { memo, useEffect } from 'react';
import { trackApplicationLaunch } from '@/appComponents/analytics/trackApplicationLaunch';
import { useStatsig } from '@/appComponents/flags/useStatsig';
import { useKeyboardManagerMonitor } from '@/components/navigation/useKeyboardManagerMonitor';
import { setAnalyticsUser } from '@/services/analytics/setupAnalytics';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { setCrashUser } from '@/services/errors/setCrashUser';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { useTrackSession } from '@/services/session/useTrackSession';
import { useCheckForUpdates } from '@/services/updates/useCheckForUpdates';
import { isHomeAlone } from './routes/navigationRef';
import { useTrackVersionUpgrade } from './updates/useTrackVersionUpgrade';
import { usePortraitOnPhones } from './usePortraitOnPhones';

/** Tracks the launch, and keeps crash reports and analytics informed of the signed-in user. */
const useReportedUser = () => {
  useEffect(() => {
    trackApplicationLaunch().catch(onErrorIgnore);
    const following = currentUserId$.subscribe((uid) => {
      setCrashUser(uid);
      setAnalyticsUser(uid);
    });
    return () => following.unsubscribe();
  }, []);
};

/** App-wide hooks that belong to no screen. */
export const AppHooks = memo(() => {
  useCheckForUpdates(isHomeAlone);
  useKeyboardManagerMonitor();
  useStatsig();
  useReportedUser();
  useTrackSession();
  useTrackVersionUpgrade();
  usePortraitOnPhones();
  return null;
});

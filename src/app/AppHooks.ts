import { memo, useEffect } from 'react';
import { useKeyboardManagerMonitor } from '@/components/navigation/useKeyboardManagerMonitor';
import { setCrashUser } from '@/services/errors/setCrashUser';
import { currentUserId$ } from '@/services/session/currentUserId$';
import { useTrackSession } from '@/services/session/useTrackSession';
import { usePortraitOnPhones } from './usePortraitOnPhones';

/** Tells the reports who is signed in. */
const useReportedUser = () => {
  useEffect(() => {
    const following = currentUserId$.subscribe(setCrashUser);
    return () => following.unsubscribe();
  }, []);
};

/** What runs as long as the app and belongs to no screen, in order of start. */
export const AppHooks = memo(() => {
  useKeyboardManagerMonitor();
  useReportedUser();
  useTrackSession();
  usePortraitOnPhones();
  return null;
});

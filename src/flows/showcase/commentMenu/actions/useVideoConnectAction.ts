import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { readProfile } from './readProfile';

/** Asks a viewer to come before the camera. */
export const useVideoConnectAction = (targetUserId: string) => {
  const { actions } = useShowCaseContext();
  return usePersistFn(async () => {
    AnalyticEvents.default.commentsActionMenuActionTaken({ type: 'call' });
    const user = await readProfile(targetUserId);
    actions.current?.present('_twoWayStreamCallingPage', { type: 'single', user });
  });
};

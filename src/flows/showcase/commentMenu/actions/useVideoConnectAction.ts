import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { readProfile } from './readProfile';

/** Calls a viewer to join the show on video. */
export const useVideoConnectAction = (targetUserId: string) => {
  const { actions } = useShowCaseContext();
  return usePersistFn(async () => {
    AnalyticEvents.default.commentsActionMenuActionTaken({ type: 'call' });
    const user = await readProfile(targetUserId);
    actions.current?.present('_twoWayStreamCallingPage', { type: 'single', user });
  });
};

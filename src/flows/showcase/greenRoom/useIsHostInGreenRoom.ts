import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** The show is the user's own, and has not begun. */
export const useIsHostInGreenRoom = () => {
  const show = useCurrentShow();
  const userId = useCurrentUserId();
  if (show.type !== 'liveShow') return false;
  const { primary } = show.liveStream;
  return !!primary && primary.userId === userId && primary.status?.initialized === false;
};

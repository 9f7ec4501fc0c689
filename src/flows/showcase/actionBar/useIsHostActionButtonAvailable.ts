import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** The show on air, or announced, is the signed-in user's own. */
export const useIsHostActionButtonAvailable = () => {
  const show = useCurrentShow();
  const userId = useCurrentUserId();
  if (!userId) return false;
  if (show.type === 'liveShow') return show.liveStream.primary.userId === userId;
  return show.type === 'upcomingShow' && show.upcomingShow.userId === userId;
};

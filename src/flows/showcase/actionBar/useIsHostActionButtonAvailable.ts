import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { isSeller } from '@/domain/profile/isSeller';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useCurrentUserProfile } from '@/services/session/useCurrentUserProfile';

/** True if the live or announced show is the signed-in user's own. On an event, true for every seller. */
export const useIsHostActionButtonAvailable = () => {
  const show = useCurrentShow();
  const userId = useCurrentUserId();
  const profile = useCurrentUserProfile();
  const isASeller = !!profile && isSeller(profile);
  if (!userId) return false;
  if (show.type === 'liveShow') return show.liveStream.primary.userId === userId;
  if (show.type === 'upcomingShow') return show.upcomingShow.userId === userId;
  return show.type === 'event' && isASeller;
};

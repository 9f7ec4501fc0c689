import { useEffect } from 'react';
import type { ProfileNavigateTarget } from '@/components/navigation/routes';
import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { useNavigateToBadgeDetail } from '@/flows/badges/useNavigateToBadgeDetail';
import { usePersistFn } from '@/services/async/usePersistFn';
import { errorMessage } from '@/services/errors/errorMessage';
import { showAlert } from '@/services/errors/showAlert';
import { clipSearchResultItemToKesClipVideoInfo } from '@/services/videos/clipSearchResultItemToKesClipVideoInfo';
import { getVideoClipInfo } from '@/services/videos/clipsApi';

const BADGE_DELAY = 1000;

/**
 * Opens the badge or video that the page was opened for, once the page's user is known. A listing is opened by
 * `ProfileHomeTabs`.
 */
export const useInitialNavigateTarget = (
  userId: string | undefined,
  target: ProfileNavigateTarget | undefined,
) => {
  const navigation = useAppModalNavigation();
  const openBadge = useNavigateToBadgeDetail({
    onPageViewed: (events) => events.userProfilePageUserEarnedBadgeDetailPageViewed(),
  });

  const openClip = async (sellerId: string, clipId: string, isOpen: () => boolean) => {
    try {
      const clip = await getVideoClipInfo(sellerId, clipId);
      if (!isOpen()) return;
      if (!clip) {
        void showAlert('Video clip does not exist or has been deleted permanently');
        return;
      }
      const videos = [clipSearchResultItemToKesClipVideoInfo(clip)];
      setTimeout(() => navigation.push('_anyVideoClips', { source: { type: 'list', videos }, index: 0 }));
    } catch (failure) {
      if (isOpen())
        void showAlert(`An error occurred while loading the Video clip: ${errorMessage(failure)}`);
    }
  };

  const open = usePersistFn((uid: string) => {
    let isOpen = true;
    let timer: ReturnType<typeof setTimeout> | undefined;
    if (target?.target === 'userBadgeDetail') {
      const { userBadge, scene } = target;
      timer = setTimeout(() => openBadge({ userId: uid, userBadge, scene }), BADGE_DELAY);
    }
    if (target?.target === 'videoClip') void openClip(uid, target.clipId, () => isOpen);
    return () => {
      isOpen = false;
      clearTimeout(timer);
    };
  });
  useEffect(() => (userId ? open(userId) : undefined), [userId, open]);
};

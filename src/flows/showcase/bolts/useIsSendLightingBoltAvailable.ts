import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** True in live shows, except for their own host. */
export const useIsSendLightingBoltAvailable = () => {
  const show = useCurrentShow();
  const userId = useCurrentUserId();
  return show.type === 'liveShow' && show.liveStream.primary.userId !== userId;
};

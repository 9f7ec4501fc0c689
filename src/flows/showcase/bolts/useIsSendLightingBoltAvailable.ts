import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** Hosts don't cheer themselves. */
export const useIsSendLightingBoltAvailable = () => {
  const show = useCurrentShow();
  const userId = useCurrentUserId();
  return show.type === 'liveShow' && show.liveStream.primary.userId !== userId;
};

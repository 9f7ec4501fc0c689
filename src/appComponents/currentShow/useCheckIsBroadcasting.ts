import { useCallback } from 'react';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';

/** Tells whether this very device sends a show: as its host's, or as its guest's, whoever is signed in there. */
export const useCheckIsBroadcasting = () => {
  const userId = useCurrentUserId();
  const deviceId = useDeviceId();
  return useCallback(
    (show: CurrentShow) => {
      if (show.type !== 'liveShow') return false;
      const { primary, secondary } = show.liveStream;
      return (primary.userId === userId && primary.device === deviceId) || secondary?.device === deviceId;
    },
    [userId, deviceId],
  );
};

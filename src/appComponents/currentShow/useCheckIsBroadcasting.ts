import { useCallback } from 'react';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { roleIn } from '@/domain/show/onAir';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { onAir$ } from '@/services/video/onAir$';

/** Tells whether this very device sends a show: as its host's, or as its guest's, whoever is signed in there. */
export const useCheckIsBroadcasting = () => {
  const uid = useCurrentUserId();
  const deviceId = useDeviceId();
  const [onAir] = useBehaviorSubject(onAir$);
  // The show hears of it a little later.
  const leftCall = onAir?.state === 'left' ? onAir.liveStreamId : undefined;
  return useCallback(
    (show: CurrentShow) => {
      if (show.type !== 'liveShow') return false;
      const role = roleIn(show.liveStream, { uid, deviceId });
      return role === 'host' || (role === 'guest' && show.liveStream.id !== leftCall);
    },
    [uid, deviceId, leftCall],
  );
};

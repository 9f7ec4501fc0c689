import { useCallback } from 'react';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { roleIn } from '@/domain/show/onAir';
import { isWeb } from '@/services/environment';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { onAir$ } from '@/services/video/onAir$';

/** Tells whether this very device sends a show: as its host's, or as its guest's, whoever is signed in there. */
export const useCheckIsBroadcasting = () => {
  const uid = useCurrentUserId();
  const deviceId = useDeviceId();
  const [onAir] = useBehaviorSubject(onAir$);
  const hasLeft = onAir?.state === 'left';
  const call = onAir?.liveStreamId;
  return useCallback(
    (show: CurrentShow) => {
      if (show.type !== 'liveShow') return false;
      const role = roleIn(show.liveStream, { uid, deviceId });
      if (role !== 'guest') return role === 'host';
      // The show hears of the end of a call a little later. Only a browser may have its guest in another window.
      return show.liveStream.id === call ? !hasLeft : isWeb;
    },
    [uid, deviceId, call, hasLeft],
  );
};

import { useCallback } from 'react';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { roleIn } from '@/domain/show/onAir';
import { isWeb } from '@/services/environment';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { onAir$ } from '@/services/video/onAir$';

/** Returns a function that tells whether the user broadcasts a show from this device, as its host or as its guest. */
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
      // A guest who has signed out stays in the document until the server ends the call.
      if (show.liveStream.secondary?.userId !== uid) return false;
      // In this window's own call, the document still names a guest who has just left. In any other show, the guest can
      // only be another browser window on this device.
      return show.liveStream.id === call ? !hasLeft : isWeb;
    },
    [uid, deviceId, call, hasLeft],
  );
};

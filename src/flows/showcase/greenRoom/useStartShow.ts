import { useEffect, useRef } from 'react';
import { useCurrentShowAsLiveStreamDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { isPaused, isRunning } from '@/domain/show/isPaused';
import { useGoOnAir } from '@/flows/showcase/context/useGoOnAir';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useDeviceId } from '@/services/identity/useDeviceId';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { liveStreamDoc } from '@/services/shows/showDocuments';
import { isOnAir, isRoomOpen } from '@/services/video/onAir$';

/** Returns a function that starts the show from its green room, with the host on camera. */
export const useStartShow = () => {
  const { id: liveStreamId, primary } = useCurrentShowAsLiveStreamDangerously();
  const device = useDeviceId();
  const { livestreamsService } = useServiceFactory();
  const goOnAir = useGoOnAir('host');
  const hasPressed = useRef(false);
  useEffect(
    () => () => {
      // Runs when the show has begun and the green room closes. If the camera failed before, the show wasn't running
      // yet and couldn't be paused. So try the camera again.
      if (hasPressed.current && isRoomOpen(liveStreamId)) goOnAir();
    },
    [goOnAir, liveStreamId],
  );
  /** Pauses the show if the host has already left the room. On a slow connection, the show may start only then. */
  const pauseIfLeft = async () => {
    if (isOnAir(liveStreamId)) return;
    const show = (await liveStreamDoc(liveStreamId).get({ source: 'server' })).data();
    if (!show || !isRunning(show) || isPaused(show)) return;
    const pauseRequest = { manually: false };
    await livestreamsService.liveStreamApiControllerPauseLiveStream({ liveStreamId, pauseRequest });
  };
  return async () => {
    // Set this before the request: the show may start even if the response is lost.
    hasPressed.current = true;
    goOnAir();
    await livestreamsService.liveStreamApiControllerStartLiveStream({ liveStreamId });
    // The show was prepared on another device, which has left the green room since and can't broadcast it.
    if (primary.device !== device && !primary.status?.available && isOnAir(liveStreamId))
      await livestreamsService.liveStreamApiControllerResumeLiveStream({
        liveStreamId,
        resumeLiveStreamRequest: { device },
      });
    await pauseIfLeft().catch(onErrorIgnore);
  };
};

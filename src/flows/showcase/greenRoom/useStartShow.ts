import { useEffect, useRef } from 'react';
import { useLiveStreamIdDangerously } from '@/appComponents/currentShow/dangerousShowHooks';
import { isPaused, isRunning } from '@/domain/show/isPaused';
import { useFilmHere } from '@/flows/showcase/context/useFilmHere';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { liveStreamDoc } from '@/services/shows/showDocuments';
import { isOnAir, isRoomOpen } from '@/services/video/onAir$';

/** Puts the show on air from its green room, with its host in the picture. */
export const useStartShow = () => {
  const liveStreamId = useLiveStreamIdDangerously();
  const { livestreamsService } = useServiceFactory();
  const filmHere = useFilmHere('host');
  const hasPressed = useRef(false);
  useEffect(
    () => () => {
      // The green room closes as the show begins: a camera that has given up before that has paused nothing yet.
      if (hasPressed.current && isRoomOpen(liveStreamId)) filmHere();
    },
    [filmHere, liveStreamId],
  );
  /** A slow line may let the show begin once its host has left the room. */
  const pauseIfLeft = async () => {
    if (isOnAir(liveStreamId)) return;
    const show = (await liveStreamDoc(liveStreamId).get({ source: 'server' })).data();
    if (!show || !isRunning(show) || isPaused(show)) return;
    const pauseRequest = { manually: false };
    await livestreamsService.liveStreamApiControllerPauseLiveStream({ liveStreamId, pauseRequest });
  };
  return async () => {
    // First, because the server's answer may be lost.
    hasPressed.current = true;
    filmHere();
    await livestreamsService.liveStreamApiControllerStartLiveStream({ liveStreamId });
    await pauseIfLeft().catch(onErrorIgnore);
  };
};

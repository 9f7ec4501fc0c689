import { useEffect } from 'react';
import type { LiveStream } from '@/domain/show/LiveStream';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useServiceFactory } from '@/services/registry/useServiceFactory';

/**
 * Reports that the camera is back in the green room after the server had missed it, for example during a slow reload.
 * Otherwise another device of the host would film instead, if the host presses "Go Live" there.
 */
export const useReturnToGreenRoom = ({ id: liveStreamId, primary }: LiveStream, isFilming: boolean) => {
  const { livestreamsService } = useServiceFactory();
  const isMissed = isFilming && !primary.status?.initialized && primary.status?.available === false;
  useEffect(() => {
    if (isMissed)
      livestreamsService.liveStreamApiControllerResumeLiveStream({ liveStreamId }).catch(onErrorIgnore);
  }, [isMissed, livestreamsService, liveStreamId]);
};

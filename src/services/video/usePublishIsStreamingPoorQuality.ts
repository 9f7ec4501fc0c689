import type { Subject } from 'rxjs';
import { useEngineEvent } from './useEngineEvent';
import type { VideoEngine } from './videoEngine';

export const usePublishIsStreamingPoorQuality = (
  engine: VideoEngine | undefined,
  isPoor$: Subject<boolean>,
) =>
  useEngineEvent(engine, 'ConnectionStateChanged', (state) => {
    // After a lost line the way back in may take long: the trouble is over once one is in.
    if (state !== 'Connecting') isPoor$.next(state !== 'Connected');
  });

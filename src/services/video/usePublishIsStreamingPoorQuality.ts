import type { Subject } from 'rxjs';
import { useEngineEvent } from './useEngineEvent';
import type { VideoEngine } from './videoEngine';

export const usePublishIsStreamingPoorQuality = (
  engine: VideoEngine | undefined,
  isPoor$: Subject<boolean>,
) =>
  useEngineEvent(engine, 'ConnectionStateChanged', (state) => {
    // Joining again after a lost connection may take long: the quality stays poor until it succeeds.
    if (state !== 'Connecting') isPoor$.next(state !== 'Connected');
  });

import type { Subject } from 'rxjs';
import { useEngineEvent } from './useEngineEvent';
import type { ConnectionState, VideoEngine } from './videoEngine';

const poorStates: ConnectionState[] = ['Failed', 'Reconnecting', 'Disconnected'];

export const usePublishIsStreamingPoorQuality = (
  engine: VideoEngine | undefined,
  isPoor$: Subject<boolean>,
) => useEngineEvent(engine, 'ConnectionStateChanged', (state) => isPoor$.next(poorStates.includes(state)));

import { useEffect } from 'react';
import { usePersistFn } from '@/services/async/usePersistFn';
import type { VideoEngine, VideoEngineEvents } from './videoEngine';

export const useEngineEvent = <Event extends keyof VideoEngineEvents>(
  engine: VideoEngine | undefined,
  event: Event,
  listener: (...values: Parameters<VideoEngineEvents[Event]>) => void,
) => {
  const latest = usePersistFn(listener);
  useEffect(() => {
    const subscription = engine?.addListener(event, latest as VideoEngineEvents[Event]);
    return () => subscription?.remove();
  }, [engine, event, latest]);
};

import { useEffect } from 'react';
import type { Observable } from 'rxjs';
import { makeDebug } from '@/services/debug';
import { captureException } from '@/services/errors/captureException';
import { useEngineEvent } from './useEngineEvent';
import type { VideoEngine } from './videoEngine';

const debug = makeDebug('agora-canvas');

/** Plays the room's short sounds on this device, each once. */
export const useHandleLoopbackAudioMixing = (
  engine: VideoEngine | undefined,
  sounds$: Observable<string>,
) => {
  useEffect(() => {
    if (!engine) return;
    const playing = sounds$.subscribe((file) => engine.startAudioMixing(file).catch(captureException));
    return () => playing.unsubscribe();
  }, [engine, sounds$]);
  useEngineEvent(engine, 'AudioMixingStateChanged', (state) =>
    debug(`[agora] audio mixing ${state.toLowerCase()}... `),
  );
};

import { useEffect } from 'react';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useEngineEvent } from './useEngineEvent';
import type { VideoEngine } from './videoEngine';

/** Silences all others for this device, and this device for all others. */
export const useHandleMute = (engine: VideoEngine | undefined, muted: boolean) => {
  useEffect(() => {
    engine?.muteAllRemoteAudioStreams(muted).catch(onErrorIgnore);
    engine?.muteLocalAudioStream(muted).catch(onErrorIgnore);
  }, [engine, muted]);
  // A microphone opens anew in every channel.
  useEngineEvent(engine, 'JoinChannelSuccess', () => {
    engine?.muteLocalAudioStream(muted).catch(onErrorIgnore);
  });
};

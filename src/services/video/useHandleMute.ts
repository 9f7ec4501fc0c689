import { useEffect } from 'react';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useEngineEvent } from './useEngineEvent';
import type { VideoEngine } from './videoEngine';

/** Mutes all others on this device, and this device's microphone. */
export const useHandleMute = (engine: VideoEngine | undefined, muted: boolean) => {
  useEffect(() => {
    engine?.muteAllRemoteAudioStreams(muted).catch(onErrorIgnore);
    engine?.muteLocalAudioStream(muted).catch(onErrorIgnore);
  }, [engine, muted]);
  // The microphone is on again in every new channel.
  useEngineEvent(engine, 'JoinChannelSuccess', () => {
    engine?.muteLocalAudioStream(muted).catch(onErrorIgnore);
  });
};

import { useEffect } from 'react';
import { captureException } from '@/services/errors/captureException';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import type { VideoEngine } from './videoEngine';

interface ChannelToken {
  token: string;
  channel: string;
  /** The account under which this device joins. */
  uid: string;
}

/** Keeps the engine in the token's channel. */
export const useJoinChannel = (engine: VideoEngine | undefined, { token, channel, uid }: ChannelToken) => {
  useEffect(() => {
    if (!engine) return;
    const leave = () => engine.leaveChannel().catch(onErrorIgnore);
    const join = async () => {
      // It may still be in the channel of the show before.
      if (featureFlags.enablePiPMode) await leave();
      await engine.joinChannelWithUserAccount(token, channel, uid);
    };
    join().catch(captureException);
    return () => {
      if (!featureFlags.enablePiPMode) void leave();
    };
  }, [engine, token, channel, uid]);
};

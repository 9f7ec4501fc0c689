import { useEffect, useState } from 'react';
import { captureException } from '@/services/errors/captureException';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { useAutoUpdatingRef } from '@/services/observables/useAutoUpdatingRef';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';
import type { VideoEngine } from './videoEngine';

interface ChannelToken {
  token: string;
  channel: string;
  /** The account under which this device joins. */
  uid: string;
}

/** The token with which to join the channel. A token that only replaces an expiring one needs no new join. */
const useEntryToken = (token: string) => {
  const newest = useAutoUpdatingRef(token);
  const [ending, setEnding] = useState<string>();
  useEffect(() => {
    const following = tokensEnd$.subscribe(() => setEnding(newest.current));
    return () => following.unsubscribe();
  }, [newest]);
  const [{ last, entry }, follow] = useState({ last: token, entry: token });
  if (token !== last) follow({ last: token, entry: last === ending ? entry : token });
  return entry;
};

/** Keeps the engine in the token's channel. */
export const useJoinChannel = (engine: VideoEngine | undefined, { token, channel, uid }: ChannelToken) => {
  const entryToken = useEntryToken(token);
  const newest = useAutoUpdatingRef(token);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a token with other rights needs a new join
  useEffect(() => {
    if (!engine) return;
    const leave = () => engine.leaveChannel().catch(onErrorIgnore);
    const join = async () => {
      // The shared engine may still be in the channel of the previous show.
      if (featureFlags.enablePiPMode) await leave();
      await engine.joinChannelWithUserAccount(newest.current, channel, uid);
    };
    join().catch(captureException);
    return () => {
      if (!featureFlags.enablePiPMode) void leave();
    };
  }, [engine, entryToken, channel, uid]);
  // Renewed within the channel: leaving it would take a host off the air.
  useEffect(() => {
    if (token !== entryToken) engine?.renewToken(token).catch(captureException);
  }, [engine, token, entryToken]);
};

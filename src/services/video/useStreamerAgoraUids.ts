import { useEffect, useState } from 'react';
import { useEngineEvent } from './useEngineEvent';
import type { VideoEngine } from './videoEngine';

/** Those who send into the engine's channel, in the order in which they came, and the accounts behind them. */
const useMembers = (engine: VideoEngine | undefined) => {
  const [online, setOnline] = useState<number[]>([]);
  const [accounts, setAccounts] = useState<Record<number, string>>({});
  // biome-ignore lint/correctness/useExhaustiveDependencies: another engine counts anew
  useEffect(
    () => () => {
      setOnline([]);
      setAccounts({});
    },
    [engine],
  );
  useEngineEvent(engine, 'UserJoined', (uid) => setOnline((known) => [...new Set([...known, uid])]));
  useEngineEvent(engine, 'UserOffline', (uid) =>
    setOnline((known) => known.filter((other) => other !== uid)),
  );
  useEngineEvent(engine, 'UserInfoUpdated', (uid, { userAccount }) =>
    setAccounts((known) => ({ ...known, [uid]: userAccount })),
  );
  return { online, accounts };
};

/** Streamers are known by the device that they send from: their accounts name it. */
export const useStreamerAgoraUids = (
  engine: VideoEngine | undefined,
  primaryDeviceId: string,
  secondaryDeviceId?: string,
) => {
  const { online, accounts } = useMembers(engine);
  const uidOf = (deviceId: string) => online.find((uid) => accounts[uid]?.includes(deviceId));
  return {
    primaryStreamerAgoraUid: uidOf(primaryDeviceId),
    secondaryStreamerAgoraUid: secondaryDeviceId ? uidOf(secondaryDeviceId) : undefined,
  };
};

export const usePrimaryStreamerAgoraUid = (engine: VideoEngine | undefined, deviceId: string) =>
  useStreamerAgoraUids(engine, deviceId).primaryStreamerAgoraUid;

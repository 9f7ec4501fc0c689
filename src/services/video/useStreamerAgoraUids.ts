import { BehaviorSubject } from 'rxjs';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import type { VideoEngine } from './videoEngine';

/** Those who send into an engine's channel, in the order in which they came, and the accounts behind them. */
interface Members {
  online: readonly number[];
  accounts: Readonly<Record<number, string>>;
}

const follow = (engine: VideoEngine) => {
  const members$ = new BehaviorSubject<Members>(nobody$.value);
  const change = (changed: (members: Members) => Partial<Members>) =>
    members$.next({ ...members$.value, ...changed(members$.value) });
  engine.addListener('UserJoined', (uid) =>
    change(({ online }) => ({ online: [...new Set([...online, uid])] })),
  );
  engine.addListener('UserOffline', (uid) =>
    change(({ online }) => ({ online: online.filter((other) => other !== uid) })),
  );
  engine.addListener('UserInfoUpdated', (uid, { userAccount }) =>
    change(({ accounts }) => ({ accounts: { ...accounts, [uid]: userAccount } })),
  );
  return members$;
};

/** An engine tells once who comes: a room that opens later finds them here. */
const followed = new WeakMap<VideoEngine, BehaviorSubject<Members>>();
const nobody$ = new BehaviorSubject<Members>({ online: [], accounts: {} });
const membersOf = (engine: VideoEngine | undefined) => {
  if (!engine) return nobody$;
  const members$ = followed.get(engine) ?? follow(engine);
  followed.set(engine, members$);
  return members$;
};

/** Streamers are known by the device that they send from: their accounts name it. */
export const useStreamerAgoraUids = (
  engine: VideoEngine | undefined,
  primaryDeviceId: string,
  secondaryDeviceId?: string,
) => {
  const [{ online, accounts }] = useBehaviorSubject(membersOf(engine));
  const uidOf = (deviceId: string) => online.find((uid) => accounts[uid]?.includes(deviceId));
  return {
    primaryStreamerAgoraUid: uidOf(primaryDeviceId),
    secondaryStreamerAgoraUid: secondaryDeviceId ? uidOf(secondaryDeviceId) : undefined,
  };
};

export const usePrimaryStreamerAgoraUid = (engine: VideoEngine | undefined, deviceId: string) =>
  useStreamerAgoraUids(engine, deviceId).primaryStreamerAgoraUid;

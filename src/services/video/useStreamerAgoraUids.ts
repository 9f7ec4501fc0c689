import { BehaviorSubject } from 'rxjs';
import { useBehaviorSubject } from '@/services/observables/useBehaviorSubject';
import type { VideoEngine } from './videoEngine';

/** The uids that send into an engine's channel, in the order in which they joined, and their accounts. */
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

/** The members of each engine's channel, for rooms that open later: an engine reports only once who joins. */
const followed = new WeakMap<VideoEngine, BehaviorSubject<Members>>();
const nobody$ = new BehaviorSubject<Members>({ online: [], accounts: {} });
const membersOf = (engine: VideoEngine | undefined) => {
  if (!engine) return nobody$;
  const members$ = followed.get(engine) ?? follow(engine);
  followed.set(engine, members$);
  return members$;
};

/** Finds the uids of streamers by the device from which they send: their accounts contain its id. */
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

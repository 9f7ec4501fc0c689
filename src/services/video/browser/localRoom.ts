import {
  combineLatest,
  defer,
  map,
  type Observable,
  type Subscription,
  shareReplay,
  startWith,
  switchMap,
} from 'rxjs';
import { localConnection } from '@/services/cloud/local/connection';
import { PeerCall } from './peerCall';
import { PeerCalls } from './peerCalls';
import type { Streamer, VideoRoom, VideoRoomEvents } from './videoRoom';

/** One channel of this window. Engines that are in the same channel share it. */
interface LocalChannel {
  calls: PeerCalls;
  streamers$: Observable<Streamer[]>;
  joined: Promise<void>;
  engines: number;
}
const channels = new Map<string, LocalChannel>();

/** In a channel of this name nobody stands before a camera: a host is drawn, under the channel's name. */
const isDemo = (channel: string) => channel.startsWith('demo-');

const demoHost$ = (channel: string) =>
  defer(() => import('./demoHost/demoHost')).pipe(
    switchMap(({ drawDemoHost$ }) => drawDemoHost$(channel)),
    map((stream) => [{ account: channel, stream }]),
    startWith([]),
    shareReplay({ bufferSize: 1, refCount: true }),
  );

const openChannel = (name: string, token: string): LocalChannel => {
  const connection = localConnection();
  const calls = new PeerCalls(name, connection, (onFailed) => new PeerCall(onFailed));
  const streamers$ = isDemo(name)
    ? combineLatest([calls.streamers$, demoHost$(name)]).pipe(map((streamers) => streamers.flat()))
    : calls.streamers$;
  return { calls, streamers$, joined: connection.join(name, token), engines: 0 };
};

const enter = (name: string, token: string) => {
  const channel = channels.get(name) ?? openChannel(name, token);
  channels.set(name, channel);
  channel.engines++;
  return channel;
};

const exit = async (name: string, channel: LocalChannel) => {
  if (--channel.engines > 0) return;
  channels.delete(name);
  channel.calls.close();
  await localConnection().leave(name);
};

/** Video straight between browser windows, arranged over the local backend. */
export function openLocalRoom({ stateChanged, streamersChanged }: VideoRoomEvents): VideoRoom {
  let present: { name: string; account: string; channel: LocalChannel; shown?: Subscription } | undefined;
  let sent: MediaStream | null = null;

  const leave = async () => {
    if (!present) return;
    const { name, channel, shown } = present;
    present = undefined;
    shown?.unsubscribe();
    streamersChanged([]);
    if (sent) channel.calls.publish(null);
    await exit(name, channel);
    stateChanged('Disconnected');
  };

  return {
    async join(token, name, account) {
      await leave();
      const here = { name, account, channel: enter(name, token) };
      present = here;
      stateChanged('Connecting');
      try {
        await here.channel.joined;
      } catch (error) {
        stateChanged('Failed');
        throw error;
      }
      if (present !== here) return;
      present.shown = here.channel.streamers$.subscribe(streamersChanged);
      if (sent) here.channel.calls.publish({ account, stream: sent });
      stateChanged('Connected');
    },
    leave,
    async publish(stream) {
      const changed = stream !== sent;
      sent = stream;
      if (changed && present) present.channel.calls.publish(stream && { account: present.account, stream });
    },
  };
}

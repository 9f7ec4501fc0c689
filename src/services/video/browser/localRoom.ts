import {
  BehaviorSubject,
  combineLatest,
  defer,
  distinctUntilChanged,
  map,
  type Observable,
  of,
  Subscription,
  shareReplay,
  skip,
  startWith,
  switchMap,
} from 'rxjs';
import { localConnection } from '@/services/cloud/local/connection';
import { isConnected$ } from '@/services/presence/isConnected$';
import { PeerCall } from './peerCall';
import { PeerCalls } from './peerCalls';
import type { Streamer, VideoRoom, VideoRoomEvents } from './videoRoom';

/** One channel of this window. Engines that are in the same channel share it. */
interface LocalChannel {
  calls: PeerCalls;
  /** This window sends into it. */
  isSending$: BehaviorSubject<boolean>;
  streamers$: Observable<Streamer[]>;
  joined: Promise<void>;
  engines: number;
}
const channels = new Map<string, LocalChannel>();

/** In a channel of this name a host is drawn, under the channel's name, until somebody stands before a camera. */
const isDemo = (channel: string) => channel.startsWith('demo-');

const demoHost$ = (channel: string) =>
  defer(() => import('./demoHost/demoHost')).pipe(
    switchMap(({ drawDemoHost$ }) => drawDemoHost$(channel)),
    map((stream) => [{ account: channel, stream }]),
    startWith([]),
  );

const withDemoHost = (
  channel: string,
  people$: Observable<Streamer[]>,
  isSending$: Observable<boolean>,
): Observable<Streamer[]> => {
  const standIn$ = combineLatest([people$, isSending$]).pipe(
    map(([people, isSending]) => people.length > 0 || isSending),
    distinctUntilChanged(),
    switchMap((isStaffed) => (isStaffed ? of([]) : demoHost$(channel))),
  );
  return combineLatest([people$, standIn$]).pipe(
    map((streamers) => streamers.flat()),
    shareReplay({ bufferSize: 1, refCount: true }),
  );
};

const openChannel = (name: string, token: string): LocalChannel => {
  const connection = localConnection();
  const calls = new PeerCalls(name, connection, (onFailed) => new PeerCall(onFailed));
  const isSending$ = new BehaviorSubject(false);
  const streamers$ = isDemo(name) ? withDemoHost(name, calls.streamers$, isSending$) : calls.streamers$;
  return { calls, isSending$, streamers$, joined: connection.join(name, token), engines: 0 };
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
  let present: { name: string; account: string; channel: LocalChannel; shown: Subscription } | undefined;
  let sent: MediaStream | null = null;

  const send = () => {
    if (!present) return;
    const { account, channel } = present;
    channel.calls.publish(sent && { account, stream: sent });
    channel.isSending$.next(sent !== null);
  };

  const leave = async () => {
    if (!present) return;
    const { name, channel, shown } = present;
    present = undefined;
    shown.unsubscribe();
    streamersChanged([]);
    if (sent) {
      channel.calls.publish(null);
      channel.isSending$.next(false);
    }
    await exit(name, channel);
    stateChanged('Disconnected');
  };

  return {
    async join(token, name, account) {
      await leave();
      const here = { name, account, channel: enter(name, token), shown: new Subscription() };
      present = here;
      stateChanged('Connecting');
      try {
        await here.channel.joined;
      } catch (error) {
        stateChanged('Failed');
        throw error;
      }
      if (present !== here) return;
      here.shown.add(here.channel.streamers$.subscribe(streamersChanged));
      if (sent) send();
      stateChanged('Connected');
      const changes = isConnected$.pipe(distinctUntilChanged(), skip(1));
      here.shown.add(changes.subscribe((isOn) => stateChanged(isOn ? 'Connected' : 'Reconnecting')));
    },
    leave,
    async publish(stream) {
      if (stream === sent) return;
      sent = stream;
      send();
    },
  };
}

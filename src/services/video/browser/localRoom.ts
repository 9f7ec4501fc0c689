import { BehaviorSubject, distinctUntilChanged, type Observable, Subscription, skip } from 'rxjs';
import { localConnection } from '@/services/cloud/local/connection';
import { isConnected$ } from '@/services/presence/isConnected$';
import { withDemoHost } from './demoHost/withDemoHost';
import { PeerCall } from './peerCall';
import { PeerCalls } from './peerCalls';
import type { Streamer, VideoRoom, VideoRoomEvents } from './videoRoom';

/** One channel of this window. Engines that are in the same channel share it. */
interface LocalChannel {
  calls: PeerCalls;
  /** The account under which this window sends to the channel, or null if it only watches. */
  sender$: BehaviorSubject<string | null>;
  streamers$: Observable<Streamer[]>;
  joined: Promise<void>;
  engines: number;
}
const channels = new Map<string, LocalChannel>();

const openChannel = (name: string, token: string): LocalChannel => {
  const connection = localConnection();
  const calls = new PeerCalls(name, connection, (onFailed) => new PeerCall(onFailed));
  const sender$ = new BehaviorSubject<string | null>(null);
  const streamers$ = withDemoHost(name, calls.streamers$, sender$);
  return { calls, sender$, streamers$, joined: connection.join(name, token), engines: 0 };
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

/** Sends video directly between browser windows. The local backend only carries the messages that connect them. */
export function openLocalRoom({ stateChanged, streamersChanged }: VideoRoomEvents): VideoRoom {
  let present: { name: string; account: string; channel: LocalChannel; shown: Subscription } | undefined;
  let sent: MediaStream | null = null;

  const send = () => {
    if (!present) return;
    const { account, channel } = present;
    channel.calls.publish(sent && { account, stream: sent });
    channel.sender$.next(sent && account);
  };

  const leave = async () => {
    if (!present) return;
    const { name, channel, shown } = present;
    present = undefined;
    shown.unsubscribe();
    streamersChanged([]);
    if (sent) {
      channel.calls.publish(null);
      channel.sender$.next(null);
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

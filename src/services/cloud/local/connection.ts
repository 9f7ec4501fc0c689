import { filter, Subject } from 'rxjs';
import { isRefusal } from '@/wire/cloudError';
import type { ChannelMembers, ChannelMessage } from '@/wire/protocol';
import type { RpcClient } from './rpcClient';

export type { ChannelMember, ChannelMembers, ChannelMessage } from '@/wire/protocol';

/** The channels of the local backend. A message never comes back to its sender. */
export interface LocalConnection {
  /**
   * A channel for which the server issues tokens admits only their holders; all others are open. Any token of a holder
   * is valid for all channels that admit this holder. After a lost connection, channels are joined again automatically.
   */
  join(channel: string, token?: string): Promise<void>;
  leave(channel: string): Promise<void>;
  /** To everybody else in the channel, or to one member of it. */
  send(channel: string, text: string, toMember?: string): Promise<void>;
  onMessage(listener: (message: ChannelMessage) => void): () => void;
  /** Calls back with all members when one joins or leaves. An empty list: this window is no longer a member. */
  onMembers(listener: (change: ChannelMembers) => void): () => void;
}

export const createLocalConnection = (rpc: RpcClient): LocalConnection => {
  const joined = new Map<string, string | undefined>();
  const messages$ = new Subject<ChannelMessage>();
  const members$ = new Subject<ChannelMembers>();

  rpc.events$.subscribe((event) => {
    if (event.event === 'message') messages$.next(event.message);
    if (event.event === 'members') members$.next(event.change);
  });
  rpc.ready$.pipe(filter(Boolean)).subscribe(() => {
    for (const [channel, token] of joined)
      rpc.requestNow('joinChannel', { channel, token }).catch((failure) => {
        if (isRefusal(failure, 'unavailable')) return;
        joined.delete(channel);
        members$.next({ channel, me: '', members: [] });
      });
  });

  const listenTo =
    <T>(values$: Subject<T>) =>
    (listener: (value: T) => void) => {
      const subscription = values$.subscribe(listener);
      return () => subscription.unsubscribe();
    };
  return {
    join: async (channel, token) => {
      await rpc.request('joinChannel', { channel, token });
      joined.set(channel, token);
    },
    leave: async (channel) => {
      joined.delete(channel);
      await rpc.request('leaveChannel', { channel });
    },
    send: (channel, text, toMember) => rpc.request('sendToChannel', { channel, text, toMember }),
    onMessage: listenTo(messages$),
    onMembers: listenTo(members$),
  };
};

let shared: LocalConnection | undefined;

/** The connection that the cloud module has opened. */
export const localConnection = (): LocalConnection => {
  if (!shared) throw new Error('No connection to the local backend: open the cloud first.');
  return shared;
};

export const shareLocalConnection = (connection: LocalConnection | undefined) => {
  shared = connection;
};

import type { RtmChannel, RtmClient } from 'agora-rtm-sdk';
import { BehaviorSubject, filter, firstValueFrom } from 'rxjs';
import { createWindowTurns } from '@/services/async/createWindowTurns';
import { messagesMissed$ } from '@/services/async/messagesMissed$';
import { retry } from '@/services/async/retry';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';
import type { Channels } from './channels';

export function agoraChannels(appId: string): Channels {
  const listeners = new Set<(channel: string, text: string) => void>();
  const joined = new Map<string, RtmChannel>();
  let client: RtmClient | undefined;
  let credential = { uid: '', token: '' };
  let endedToken = '';
  const state$ = new BehaviorSubject('DISCONNECTED');
  const isIn = () => ['CONNECTED', 'RECONNECTING'].includes(state$.value);
  const untilInUse = createWindowTurns();
  /** Settles once this window has its login again. */
  let returned = Promise.resolve();

  const join = async (name: string) => {
    if (!client) throw new Error('Log in before joining a channel.');
    const channel = client.createChannel(name);
    channel.on('ChannelMessage', ({ text }) => {
      if (text !== undefined) for (const listener of listeners) listener(name, text);
    });
    await channel.join();
    joined.set(name, channel);
  };
  const takeBack = async () => {
    if (isIn()) return;
    await retry(async () => {
      // The client refuses a second login, even after the service itself has ended the first.
      await client?.logout().catch(onErrorIgnore);
      await client?.login(credential);
    });
    await Promise.allSettled([...joined.keys()].map(join));
    messagesMissed$.next(undefined);
  };
  const comeBack = (turn?: () => Promise<void>) => {
    returned = returned.then(turn).then(takeBack).catch(onErrorIgnore);
    return returned;
  };

  return {
    async login(uid, token) {
      credential = { uid, token };
      if (!client) {
        const { default: AgoraRTM } = await import('agora-rtm-sdk');
        client = AgoraRTM.createInstance(appId, {
          enableLogUpload: false,
          logFilter: AgoraRTM.LOG_FILTER_ERROR,
        });
        client.on('TokenExpired', () => {
          // After a lost connection, the package repeats this event every 2.5 s until it gets a new token.
          if (credential.token === endedToken) return;
          endedToken = credential.token;
          tokensEnd$.next();
        });
        client.on('ConnectionStateChanged', (state, reason) => {
          state$.next(state);
          if (String(reason) === 'REMOTE_LOGIN') comeBack(untilInUse);
        });
      }
      await client.login(credential);
    },
    async renew(token) {
      credential = { ...credential, token };
      // After the old token was refused, `renewToken` would never settle: log in again instead.
      await (isIn() ? client?.renewToken(token) : comeBack());
    },
    join: async (name) => {
      await returned;
      // While the connection is lost, the package refuses to join a channel, but treats it as joined from then on.
      await firstValueFrom(state$.pipe(filter((state) => state === 'CONNECTED')));
      await join(name);
    },
    async leave(name) {
      const channel = joined.get(name);
      joined.delete(name);
      await channel?.leave();
    },
    async send(name, text) {
      const channel = joined.get(name);
      if (!channel) throw new Error(`The channel ${name} is not joined.`);
      await channel.sendMessage({ text });
    },
    onMessage(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

import type { RtmChannel, RtmClient } from 'agora-rtm-sdk';
import { messagesMissed$ } from '@/services/async/messagesMissed$';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { Channels } from './channels';

/** In milliseconds. An iPad's windows side by side all have the focus: they would take the login in turn for ever. */
const TRUCE = 5000;

export function agoraChannels(appId: string): Channels {
  const listeners = new Set<(channel: string, text: string) => void>();
  const joined = new Map<string, RtmChannel>();
  let client: RtmClient | undefined;
  let credential = { uid: '', token: '' };
  let lastTakenBack = 0;
  /** While another window has the login, what is joined here waits. */
  let takingBack: Promise<void> | undefined;

  const join = async (name: string) => {
    if (!client) throw new Error('Log in before joining a channel.');
    const channel = client.createChannel(name);
    channel.on('ChannelMessage', ({ text }) => {
      if (text !== undefined) for (const listener of listeners) listener(name, text);
    });
    await channel.join();
    joined.set(name, channel);
  };
  /** The service serves one window of a device, the last that has logged in: the one in use takes it back. */
  const takeBack = async () => {
    if (!client) return;
    if (!document.hasFocus() || Date.now() - lastTakenBack < TRUCE)
      await new Promise((resolve) => addEventListener('focus', resolve, { once: true }));
    lastTakenBack = Date.now();
    await client.logout();
    await client.login(credential);
    for (const name of [...joined.keys()]) await join(name);
    messagesMissed$.next(undefined);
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
        client.on('ConnectionStateChanged', (_, reason) => {
          if (String(reason) === 'REMOTE_LOGIN') takingBack = takeBack().catch(onErrorIgnore);
        });
      }
      await client.login({ uid, token });
    },
    async renew(token) {
      credential = { ...credential, token };
      await client?.renewToken(token);
    },
    join: async (name) => {
      await takingBack;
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

import type RtmClient from 'agora-react-native-rtm';
import { tokensEnd$ } from '@/services/shows/tokensEnd$';
import type { Channels } from './channels';

export function agoraChannels(appId: string): Channels {
  const listeners = new Set<(channel: string, text: string) => void>();
  let client: RtmClient | undefined;

  const loggedIn = () => {
    if (!client) throw new Error('Log in before using a channel.');
    return client;
  };

  return {
    async login(uid, token) {
      if (!client) {
        const { default: Client } = await import('agora-react-native-rtm');
        const { DeviceEventEmitter } = await import('react-native');
        const created = new Client();
        await created.createInstance(appId);
        created.addListener('ChannelMessageReceived', ({ text }, { channelId }) => {
          for (const listener of listeners) listener(channelId, text);
        });
        // The package's own listener throws when an event brings nothing, as this one.
        DeviceEventEmitter.addListener('io.agora.rtm.TokenExpired', () => tokensEnd$.next());
        client = created;
      }
      await client.loginV2(uid, token);
    },
    renew: async (token) => loggedIn().renewToken(token),
    join: async (channel) => loggedIn().joinChannel(channel),
    leave: async (channel) => loggedIn().leaveChannel(channel),
    send: async (channel, text) => loggedIn().sendMessage(channel, { text }, {}),
    onMessage(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

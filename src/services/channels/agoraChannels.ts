import type RtmClient from 'agora-react-native-rtm';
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
        const { createRtmClient } = await import('./createRtmClient');
        const created = await createRtmClient(appId);
        created.addListener('ChannelMessageReceived', ({ text }, { channelId }) => {
          for (const listener of listeners) listener(channelId, text);
        });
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

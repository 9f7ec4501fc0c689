import type { RtmChannel, RtmClient } from 'agora-rtm-sdk';
import type { Channels } from './channels';

export function agoraChannels(appId: string): Channels {
  const listeners = new Set<(channel: string, text: string) => void>();
  const joined = new Map<string, RtmChannel>();
  let client: RtmClient | undefined;

  return {
    async login(uid, token) {
      if (!client) {
        const { default: AgoraRTM } = await import('agora-rtm-sdk');
        client = AgoraRTM.createInstance(appId, {
          enableLogUpload: false,
          logFilter: AgoraRTM.LOG_FILTER_ERROR,
        });
      }
      await client.login({ uid, token });
    },
    async join(name) {
      if (!client) throw new Error('Log in before joining a channel.');
      const channel = client.createChannel(name);
      channel.on('ChannelMessage', ({ text }) => {
        if (text !== undefined) for (const listener of listeners) listener(name, text);
      });
      await channel.join();
      joined.set(name, channel);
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

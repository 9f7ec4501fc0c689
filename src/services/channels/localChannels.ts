import { localConnection } from '@/services/cloud/local/connection';
import type { Channels } from './channels';

export const localChannels = (): Channels => {
  let loginToken: string | undefined;
  return {
    login: async (_uid, token) => {
      loginToken = token;
    },
    join: async (channel) => localConnection().join(channel, loginToken),
    leave: async (channel) => localConnection().leave(channel),
    send: async (channel, text) => localConnection().send(channel, text),
    onMessage: (listener) => localConnection().onMessage(({ channel, text }) => listener(channel, text)),
  };
};

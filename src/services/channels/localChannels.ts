import { localConnection } from '@/services/cloud/local/connection';
import type { Channels } from './channels';

/** The local backend already knows who speaks: its connection is signed in. */
export const localChannels: Channels = {
  login: async () => {},
  join: async (channel) => localConnection().join(channel),
  leave: async (channel) => localConnection().leave(channel),
  send: async (channel, text) => localConnection().send(channel, text),
  onMessage: (listener) => localConnection().onMessage(({ channel, text }) => listener(channel, text)),
};

import type { Channels } from '@backend/market';
import { CloudError } from '@/wire/cloudError';
import type { ChannelMember, ServerEvent } from '@/wire/protocol';
import type { Tickets } from './tickets';

const DAY = 24 * 3_600_000;

/** One window's place in the channels. */
export interface ChannelGuest {
  id: string;
  readonly uid: string | null;
  tell(event: ServerEvent): void;
}
export interface ChannelStore extends Channels {
  join(guest: ChannelGuest, channel: string, token?: string): void;
  leave(guest: ChannelGuest, channel: string): void;
  leaveAll(guest: ChannelGuest): void;
  /** Somebody else has signed in there. */
  reintroduce(guest: ChannelGuest): void;
  send(guest: ChannelGuest, channel: string, text: string, toMember?: string): void;
  save(): Record<string, string[]>;
  load(saved: Record<string, string[]>): void;
}

const toMember = ({ id, uid }: ChannelGuest): ChannelMember => ({ id, uid });

export const createChannelStore = (tickets: Tickets): ChannelStore => {
  const present = new Map<string, Set<ChannelGuest>>();
  /** Who was given a token for which channel. A channel without an entry is free. */
  const invited = new Map<string, Set<string>>();

  const membersOf = (channel: string) => [...(present.get(channel) ?? [])];
  const tellMembers = (channel: string) => {
    const guests = membersOf(channel);
    const members = guests.map(toMember);
    for (const guest of guests) guest.tell({ event: 'members', change: { channel, me: guest.id, members } });
  };
  const channelsOf = (guest: ChannelGuest) =>
    [...present].filter(([, guests]) => guests.has(guest)).map(([channel]) => channel);
  const leave = (guest: ChannelGuest, channel: string) => {
    if (!present.get(channel)?.delete(guest)) return;
    if (!membersOf(channel).length) present.delete(channel);
    tellMembers(channel);
  };

  return {
    publish: (channel, message) => {
      const text = JSON.stringify(message);
      for (const guest of membersOf(channel))
        guest.tell({ event: 'message', message: { channel, from: null, text } });
    },
    isHeard: (channel) => present.has(channel),
    token: (channel, uid) => {
      invited.set(channel, (invited.get(channel) ?? new Set()).add(uid));
      return tickets.issue('channels', uid, DAY);
    },
    join: (guest, channel, token = '') => {
      const holders = invited.get(channel);
      if (holders && !holders.has(tickets.find('channels', token)?.uid ?? ''))
        throw new CloudError('permission-denied', `No valid token for the channel ${channel}`);
      present.set(channel, (present.get(channel) ?? new Set()).add(guest));
      tellMembers(channel);
    },
    leave,
    leaveAll: (guest) => {
      for (const channel of channelsOf(guest)) leave(guest, channel);
    },
    reintroduce: (guest) => channelsOf(guest).forEach(tellMembers),
    send: (sender, channel, text, toOne) => {
      const guests = membersOf(channel);
      if (!guests.includes(sender))
        throw new CloudError('failed-precondition', `Not in the channel ${channel}`);
      const message = { channel, from: toMember(sender), text };
      for (const guest of guests)
        if (guest !== sender && (!toOne || guest.id === toOne)) guest.tell({ event: 'message', message });
    },
    save: () => Object.fromEntries(Array.from(invited, ([channel, uids]) => [channel, [...uids]])),
    load: (saved) => {
      for (const [channel, uids] of Object.entries(saved)) invited.set(channel, new Set(uids));
    },
  };
};

import type { Channels } from '@backend/market';
import { type Observable, Subject } from 'rxjs';
import { CloudError } from '@/wire/cloudError';
import type { ChannelMember, ServerEvent } from '@/wire/protocol';
import type { Tickets } from './tickets';

const DAY = 24 * 3_600_000;

/** A window that joins channels. */
export interface ChannelGuest {
  id: string;
  readonly uid: string | null;
  notify(event: ServerEvent): void;
}
export interface ChannelStore extends Channels {
  join(guest: ChannelGuest, channel: string, token?: string): void;
  leave(guest: ChannelGuest, channel: string): void;
  leaveAll(guest: ChannelGuest): void;
  /** Sends updated member lists to this window's channels, after its user has changed or signed out. */
  reintroduce(guest: ChannelGuest): void;
  send(guest: ChannelGuest, channel: string, text: string, toMember?: string): void;
  /**
   * Emits when a window has left a channel. `holder` is the id for which the window's token was issued: a device id, or
   * "<user> <device>" for video.
   */
  left$: Observable<{ channel: string; holder: string }>;
  /** Whether a window has joined the channel with this holder's token. */
  hasHolder(channel: string, holder: string): boolean;
  save(): Record<string, string[]>;
  load(saved: Record<string, string[]>): void;
}

const toMember = ({ id, uid }: ChannelGuest): ChannelMember => ({ id, uid });

export const createChannelStore = (tickets: Tickets): ChannelStore => {
  /** For each channel, the windows in it and the holders of their tokens. */
  const present = new Map<string, Map<ChannelGuest, string>>();
  const left$ = new Subject<{ channel: string; holder: string }>();
  /** For each channel, the holders of its tokens. A channel without an entry is open to everybody. */
  const invited = new Map<string, Set<string>>();

  const membersOf = (channel: string) => [...(present.get(channel)?.keys() ?? [])];
  const notifyMembers = (channel: string) => {
    const guests = membersOf(channel);
    const members = guests.map(toMember);
    for (const guest of guests)
      guest.notify({ event: 'members', change: { channel, me: guest.id, members } });
  };
  const channelsOf = (guest: ChannelGuest) =>
    [...present].filter(([, guests]) => guests.has(guest)).map(([channel]) => channel);
  const leave = (guest: ChannelGuest, channel: string) => {
    const holder = present.get(channel)?.get(guest);
    if (holder === undefined) return;
    present.get(channel)?.delete(guest);
    if (!membersOf(channel).length) present.delete(channel);
    notifyMembers(channel);
    left$.next({ channel, holder });
  };

  return {
    publish: (channel, message) => {
      const text = JSON.stringify(message);
      for (const guest of membersOf(channel))
        guest.notify({ event: 'message', message: { channel, from: null, text } });
    },
    hasMembers: (channel) => present.has(channel),
    token: (channel, uid) => {
      invited.set(channel, (invited.get(channel) ?? new Set()).add(uid));
      return tickets.issue('channels', uid, DAY);
    },
    join: (guest, channel, token = '') => {
      const holders = invited.get(channel);
      const holder = tickets.find('channels', token)?.uid ?? '';
      if (holders && !holders.has(holder))
        throw new CloudError('permission-denied', `No valid token for the channel ${channel}`);
      present.set(channel, (present.get(channel) ?? new Map()).set(guest, holder));
      notifyMembers(channel);
    },
    leave,
    leaveAll: (guest) => {
      for (const channel of channelsOf(guest)) leave(guest, channel);
    },
    reintroduce: (guest) => channelsOf(guest).forEach(notifyMembers),
    send: (sender, channel, text, toOne) => {
      const guests = membersOf(channel);
      if (!guests.includes(sender))
        throw new CloudError('failed-precondition', `Not in the channel ${channel}`);
      const message = { channel, from: toMember(sender), text };
      for (const guest of guests)
        if (guest !== sender && (!toOne || guest.id === toOne)) guest.notify({ event: 'message', message });
    },
    left$,
    hasHolder: (channel, holder) => [...(present.get(channel)?.values() ?? [])].includes(holder),
    save: () => Object.fromEntries(Array.from(invited, ([channel, uids]) => [channel, [...uids]])),
    load: (saved) => {
      for (const [channel, uids] of Object.entries(saved)) invited.set(channel, new Set(uids));
    },
  };
};

import { BehaviorSubject } from 'rxjs';
import type { ChannelMembers, ChannelMessage, LocalConnection } from '@/services/cloud/local/connection';
import { isRefusal } from '@/wire/cloudError';
import type { PeerCall } from './peerCall';
import type { Streamer } from './videoRoom';

type Call = Pick<PeerCall, keyof PeerCall>;

type Signal =
  | { type: 'offer'; call: number; sdp: string; account: string }
  | { type: 'answer'; call: number; sdp: string }
  | { type: 'end' };

const PAUSE_BEFORE_NEXT_CALL = 1000;

/** The calls of one channel. Each window with a stream to send calls all others, including those that join later. */
export class PeerCalls {
  readonly streamers$ = new BehaviorSubject<Streamer[]>([]);
  private readonly incoming = new Map<string, { call: Call; streamer: Streamer }>();
  private readonly outgoing = new Map<string, { call: Call; number: number }>();
  private readonly listeners: (() => void)[];
  private sent: Streamer | null = null;
  private me = '';
  private others: string[] = [];
  private lastNumber = 0;

  constructor(
    private readonly channel: string,
    private readonly connection: LocalConnection,
    private readonly createCall: (onFailed: () => void) => Call,
  ) {
    this.listeners = [
      connection.onMembers((change) => change.channel === channel && this.membersChanged(change)),
      connection.onMessage((message) => message.channel === channel && this.receive(message)),
    ];
  }

  publish(sent: Streamer | null) {
    this.sent = sent;
    if (sent) {
      for (const { call } of this.outgoing.values()) void call.replace(sent.stream);
      this.callOthers();
    } else {
      for (const member of [...this.outgoing.keys()]) {
        this.endOutgoing(member);
        this.sendSignal(member, { type: 'end' });
      }
    }
  }

  close() {
    for (const stopListening of this.listeners) stopListening();
    this.sent = null;
    this.endAll();
  }

  private membersChanged({ me, members }: ChannelMembers) {
    // After a lost connection the others know this window under its new id only.
    if (me !== this.me) this.endAll();
    this.me = me;
    this.others = members.map(({ id }) => id).filter((id) => id !== me);
    const hasLeft = (member: string) => !this.others.includes(member);
    [...this.incoming.keys()].filter(hasLeft).forEach(this.endIncoming);
    [...this.outgoing.keys()].filter(hasLeft).forEach(this.endOutgoing);
    this.callOthers();
  }

  private callOthers() {
    for (const member of this.others) if (!this.outgoing.has(member)) void this.call(member);
  }

  private async call(member: string) {
    if (!this.sent) return;
    const { account, stream } = this.sent;
    const number = ++this.lastNumber;
    const call = this.createCall(() => {
      this.endOutgoing(member);
      setTimeout(() => this.callOthers(), PAUSE_BEFORE_NEXT_CALL);
    });
    this.outgoing.set(member, { call, number });
    const sdp = await call.offer(stream);
    if (this.outgoing.get(member)?.call === call)
      this.sendSignal(member, { type: 'offer', call: number, sdp, account });
  }

  private async answer(member: string, { account, sdp, call: number }: Signal & { type: 'offer' }) {
    this.endIncoming(member);
    // A failed call is left to the sender, who calls again.
    const call = this.createCall(() => {});
    this.incoming.set(member, { call, streamer: { account, stream: call.stream } });
    this.showStreamers();
    const answer = await call.answer(sdp);
    if (this.incoming.get(member)?.call === call)
      this.sendSignal(member, { type: 'answer', call: number, sdp: answer });
  }

  private receive({ from, text }: ChannelMessage) {
    if (!from) return;
    const signal = JSON.parse(text) as Signal;
    switch (signal.type) {
      case 'offer':
        void this.answer(from.id, signal);
        break;
      case 'answer': {
        const called = this.outgoing.get(from.id);
        if (called?.number === signal.call) void called.call.accept(signal.sdp);
        break;
      }
      case 'end':
        this.endIncoming(from.id);
    }
  }

  private sendSignal(member: string, signal: Signal) {
    this.connection.send(this.channel, JSON.stringify(signal), member).catch((failure) => {
      // Ignored: all calls start again after a lost connection, and a member who has left needs no message.
      if (!isRefusal(failure, 'unavailable') && !isRefusal(failure, 'failed-precondition')) throw failure;
    });
  }

  private readonly endIncoming = (member: string) => {
    if (!this.incoming.has(member)) return;
    this.incoming.get(member)?.call.hangUp();
    this.incoming.delete(member);
    this.showStreamers();
  };

  private readonly endOutgoing = (member: string) => {
    this.outgoing.get(member)?.call.hangUp();
    this.outgoing.delete(member);
  };

  private endAll() {
    [...this.incoming.keys()].forEach(this.endIncoming);
    [...this.outgoing.keys()].forEach(this.endOutgoing);
  }

  private showStreamers() {
    this.streamers$.next([...this.incoming.values()].map(({ streamer }) => streamer));
  }
}

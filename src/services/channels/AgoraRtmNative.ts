import { defer } from '@/services/async/defer';
import { retry } from '@/services/async/retry';
import { makeDebug } from '@/services/debug';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { Channels } from './channels';
import { createChannels } from './createChannels';

const debug = makeDebug('showcase:rtm');

/** After the last failed attempt, the show has no messages: the next login begins only when another show is opened. */
const LOGIN_TRIES = 6;

/** The app's single login to the messaging service. Several callers can hold a channel, which is joined only once. */
export class AgoraRtmNative {
  static readonly shared = new AgoraRtmNative(createChannels());

  private attempt?: Promise<void>;
  /** The uid of the login, once it has succeeded. */
  private member?: string;
  private renewal?: Promise<void>;
  private readonly firstAttempt = defer();
  /** Resolves after the first call of `login`, whether or not it succeeded. */
  readonly loggedIn = this.firstAttempt.promise;

  /** For each channel, the promise of its last queued join or leave. The next one waits for it. */
  private readonly steps = new Map<string, Promise<void>>();
  private readonly holders = new Map<string, number>();
  private readonly joined = new Set<string>();

  constructor(private readonly channels: Channels) {}

  private readonly renew = async (token: string) => {
    await this.channels.renew?.(token).catch(onErrorIgnore);
    this.renewal = undefined;
  };

  /**
   * The first successful login is kept while the app runs, whoever signs in later. A further call with the same `uid`
   * only renews its token.
   */
  async login(uid: string, token: string) {
    // An expired token can't join channels. Each channel of a show brings a new token: one renewal is enough.
    if (uid === this.member) {
      this.renewal ??= this.renew(token);
      await this.renewal;
    }
    const remember = () => {
      this.member = uid;
    };
    this.attempt ??= retry(() => this.channels.login(uid, token), LOGIN_TRIES).then(remember, (failure) => {
      this.attempt = undefined;
      onErrorIgnore(failure);
    });
    await this.attempt;
    this.firstAttempt.resolve();
  }

  /** Resolves once the join is queued, not when it is done. */
  async joinChannel(channel: string) {
    this.enqueue(channel, async (holders) => {
      // Count this caller even if the join fails. It will still call `leaveChannel`, which must not end the next
      // caller's membership.
      this.holders.set(channel, holders + 1);
      if (this.joined.has(channel)) return;
      debug('joinChannel %s', channel);
      await this.channels.join(channel);
      this.joined.add(channel);
    });
  }

  /** Resolves once the leave is queued, not when it is done. */
  async leaveChannel(channel: string) {
    this.enqueue(channel, async (holders) => {
      this.holders.set(channel, Math.max(0, holders - 1));
      if (holders > 1) return;
      debug('leaveChannel %s', channel);
      this.joined.delete(channel);
      await this.channels.leave(channel).catch(onErrorIgnore);
    });
  }

  async postMessage(channel: string, text: string) {
    debug('postMessage %s %s', channel, text);
    await this.channels.send(channel, text);
  }

  onChannelMessage(channel: string, listener: (text: string) => void) {
    return this.channels.onMessage((from, text) => {
      if (from === channel) listener(text);
    });
  }

  private enqueue(channel: string, step: (holders: number) => Promise<void>) {
    const previous = this.steps.get(channel) ?? Promise.resolve();
    const run = () => step(this.holders.get(channel) ?? 0);
    this.steps.set(channel, previous.then(run).catch(onErrorIgnore));
  }
}

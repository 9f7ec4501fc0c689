import { defer } from '@/services/async/defer';
import { makeDebug } from '@/services/debug';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { Channels } from './channels';
import { createChannels } from './createChannels';

const debug = makeDebug('showcase:rtm');

/** The app's one member of all message channels. Several holders of a channel share its membership. */
export class AgoraRtmNative {
  static readonly shared = new AgoraRtmNative(createChannels());

  private attempt?: Promise<void>;
  /** Whose login it is, once it has succeeded. */
  private member?: string;
  private renewal?: Promise<void>;
  private readonly firstAttempt = defer();
  /** Released for good after the first attempt to log in, whatever came of it. */
  readonly loggedIn = this.firstAttempt.promise;

  /** The last step of each channel's joins and leaves, which run one after the other. */
  private readonly steps = new Map<string, Promise<void>>();
  private readonly holders = new Map<string, number>();
  private readonly joined = new Set<string>();

  constructor(private readonly channels: Channels) {}

  private readonly renew = async (token: string) => {
    await this.channels.renew?.(token).catch(onErrorIgnore);
    this.renewal = undefined;
  };

  /** The login holds for the whole run of the app, whoever signs in later; those of its own member prolong it. */
  async login(uid: string, token: string) {
    // No channel can be joined with a token that is over. The channels of a show each bring one: the first will do.
    if (uid === this.member) {
      this.renewal ??= this.renew(token);
      await this.renewal;
    }
    const remember = () => {
      this.member = uid;
    };
    this.attempt ??= this.channels.login(uid, token).then(remember, (failure) => {
      this.attempt = undefined;
      onErrorIgnore(failure);
    });
    await this.attempt;
    this.firstAttempt.resolve();
  }

  /** Fulfils once the step is queued. */
  async joinChannel(channel: string) {
    this.enqueue(channel, async (holders) => {
      // Also where the join fails: this holder leaves later, and not in the name of the next one.
      this.holders.set(channel, holders + 1);
      if (this.joined.has(channel)) return;
      debug('joinChannel %s', channel);
      await this.channels.join(channel);
      this.joined.add(channel);
    });
  }

  /** Fulfils once the step is queued. */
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

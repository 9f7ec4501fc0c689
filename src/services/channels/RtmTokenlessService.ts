import { merge, type Observable, Subject, share } from 'rxjs';
import type { MessageTest } from '@/domain/show/showMessages';
import { sleep } from '@/services/async/sleep';
import { AgoraRtmNative } from './AgoraRtmNative';
import { type MessageReader, messagesFrom } from './messageReaders';

/** In ms. Messages wait this long after the login, so that the channel has been joined by then. */
const JOIN_TIME = 1000;

/** A channel that everybody may join by its name. */
export class RtmTokenlessService<Message extends object> {
  private readonly echo$ = new Subject<MessageReader<Message>>();
  private joining?: Promise<void>;
  readonly readyToPost: Promise<void>;
  /** Messages of others, and the user's own once they can be sent. */
  readonly channelMessage: Observable<MessageReader<Message>>;

  constructor(
    readonly channelId: string,
    isMessage: MessageTest<Message>,
    private readonly engine = AgoraRtmNative.shared,
  ) {
    this.readyToPost = engine.loggedIn.then(() => sleep(JOIN_TIME));
    this.channelMessage = merge(this.echo$, messagesFrom(engine, channelId, isMessage)).pipe(share());
  }

  /** Resolves immediately; the channel is joined after the login. */
  async joinChannel() {
    this.joining = this.engine.loggedIn.then(() => this.engine.joinChannel(this.channelId));
  }

  async postMessage(message: Message) {
    await this.readyToPost;
    this.echo$.next(() => message);
    await this.engine.postMessage(this.channelId, JSON.stringify(message));
  }

  /** Does nothing if `joinChannel` wasn't called: leaving could then end the membership of another part of the app. */
  async cleanup() {
    if (!this.joining) return;
    await this.joining;
    await this.engine.leaveChannel(this.channelId);
  }
}

import {
  BehaviorSubject,
  filter,
  firstValueFrom,
  merge,
  type Observable,
  Subject,
  share,
  switchMap,
} from 'rxjs';
import type { ChannelToken } from '@/api/models/shows';
import { isNotNull } from '@/domain/basics/isNotNull';
import type { MessageTest } from '@/domain/show/showMessages';
import { makeDebug } from '@/services/debug';
import { AgoraRtmNative } from './AgoraRtmNative';
import { type MessageReader, messagesFrom } from './messageReaders';

const debug = makeDebug('showcase:rtm');

/** A channel for which the server issues tokens. */
export class RtmService<Message extends object> {
  readonly token$ = new BehaviorSubject<ChannelToken | undefined>(undefined);
  private readonly credential$ = this.token$.pipe(filter(isNotNull));
  private readonly echo$ = new Subject<MessageReader<Message>>();

  /** Messages of others, and the user's own as soon as they are posted. */
  readonly channelMessage: Observable<MessageReader<Message>>;

  constructor(
    isMessage: MessageTest<Message>,
    private readonly engine = AgoraRtmNative.shared,
  ) {
    const others$ = this.credential$.pipe(
      switchMap(({ channel }) => messagesFrom(engine, channel, isMessage)),
    );
    this.channelMessage = merge(this.echo$, others$).pipe(share());
  }

  async signIn(token: ChannelToken) {
    await this.engine
      .login(token.uid, token.token)
      .catch((failure) => debug.error('[RtmService] login failed:\n%s', failure));
    await this.engine.joinChannel(token.channel);
    this.token$.next(token);
  }

  /** A message that is posted before `signIn` has finished is sent after it. */
  async postMessage(message: Message) {
    this.echo$.next(() => message);
    const { channel } = await firstValueFrom(this.credential$);
    await this.engine.postMessage(channel, JSON.stringify(message));
  }

  async cleanup() {
    const token = this.token$.value;
    if (token) await this.engine.leaveChannel(token.channel);
    this.token$.next(undefined);
  }
}

import { Observable } from 'rxjs';
import type { MessageTest } from '@/domain/show/showMessages';
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
import type { AgoraRtmNative } from './AgoraRtmNative';

/** Returns the message, or undefined if the text isn't a valid one. The text is parsed on the first call only. */
export type MessageReader<Message> = () => Message | undefined;

const readerOf = <Message>(text: string, isMessage: MessageTest<Message>): MessageReader<Message> => {
  let parsed: { message?: Message } | undefined;
  return () => {
    if (!parsed) {
      try {
        const value: unknown = JSON.parse(text);
        if (!isMessage(value)) throw new TypeError(`Not a message of this channel: ${text}`);
        parsed = { message: value };
      } catch (failure) {
        onErrorIgnore(failure);
        parsed = {};
      }
    }
    return parsed.message;
  };
};

/** Emits the messages that others send to a channel. */
export const messagesFrom = <Message>(
  engine: AgoraRtmNative,
  channel: string,
  isMessage: MessageTest<Message>,
) =>
  new Observable<MessageReader<Message>>((subscriber) =>
    engine.onChannelMessage(channel, (text) => subscriber.next(readerOf(text, isMessage))),
  );

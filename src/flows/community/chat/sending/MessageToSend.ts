import { makeId } from '@/domain/basics/makeId';
import {
  type ChatMessage,
  ChatMessageType,
  type ChatUser,
  type ContentByType,
  kLocalMessageId,
  MsgSendStatus,
} from '@/domain/chat/ChatMessage';

export type MessagePayload = {
  [Type in ChatMessageType]: { type: Type; payload: ContentByType[Type] };
}[ChatMessageType];

export type MessageToSend = MessagePayload & {
  from: ChatUser;
  to: ChatUser;
  quoted?: ChatMessage | null;
  /** Only set when a message is resent: it keeps its id. */
  clientId?: string;
};

export const clientChatMessageFromMessageToSend = (roomId: string, message: MessageToSend) => {
  const { type, payload, from, to, quoted, clientId = makeId(32) } = message;
  const now = Date.now();
  return {
    messageId: kLocalMessageId,
    roomId,
    clientId,
    from,
    to,
    type,
    text: type === ChatMessageType.Text ? payload.text : '',
    content: payload,
    time: now,
    lastSendTime: now,
    sendStatus: MsgSendStatus.sending,
    quoteMsg: quoted,
  } as ChatMessage;
};

export const clientChatMessageToMessageToSend = ({
  type,
  from,
  to,
  content,
  quoteMsg,
  clientId,
}: ChatMessage) => ({ type, from, to, payload: content, quoted: quoteMsg, clientId }) as MessageToSend;

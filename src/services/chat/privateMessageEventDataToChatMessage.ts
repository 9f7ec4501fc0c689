import { type ChatMessage, ChatMessageType } from '@/domain/chat/ChatMessage';
import type { PrivateMessageEventData } from '@/domain/chat/PrivateMessageEventData';
import { makeChatDebug } from './chatDebug';

const debug = makeChatDebug('messageAPI');

/** Some clients wrap the content in a property named after the message type. */
const wrappers: Record<number, string | undefined> = {
  [ChatMessageType.Picture]: 'imageContent',
  [ChatMessageType.Video]: 'videoContent',
  [ChatMessageType.Order]: 'orderContent',
  [ChatMessageType.Product]: 'productContent',
};

const isJsonObject = (value: unknown): value is string => typeof value === 'string' && value.startsWith('{');

const unwrap = (
  parsed: Record<string, unknown>,
  { messageType = -1, text = '' }: PrivateMessageEventData,
) => {
  if (messageType === ChatMessageType.Text) return 'text' in parsed ? parsed : { text };
  const wrapper = wrappers[messageType];
  return wrapper && wrapper in parsed ? ((parsed[wrapper] ?? {}) as typeof parsed) : parsed;
};

const parseContent = (record: PrivateMessageEventData): unknown => {
  const { content, messageType, text } = record;
  if (!isJsonObject(content)) {
    const hasWords = messageType === ChatMessageType.Text || messageType === ChatMessageType.SystemMessage;
    return hasWords && typeof content === 'string' ? { text: content || text } : (content ?? {});
  }
  try {
    const unwrapped = unwrap(JSON.parse(content), record);
    return isJsonObject(unwrapped.text) ? JSON.parse(unwrapped.text) : unwrapped;
  } catch (failure) {
    debug.error('error parse message content: ', failure);
    return {};
  }
};

const parseQuote = (record: PrivateMessageEventData): ChatMessage | null | undefined => {
  try {
    return record.quoteMsg ? JSON.parse(record.quoteMsg) : null;
  } catch (failure) {
    debug.error('convert quote message error', record, failure);
    return undefined;
  }
};

/** Never throws: unreadable content becomes empty, and an unreadable quote is left out. */
export const privateMessageEventDataToChatMessage = (record: PrivateMessageEventData) =>
  ({
    messageId: record.messageId,
    clientId: record.clientId,
    from: { userId: record.fromUserId, name: record.fromNickname || '', avatar: record.fromAvatar || '' },
    to: { userId: record.toUserId, name: record.toNickname || '', avatar: record.toAvatar || '' },
    roomId: record.sessionId,
    sessionId: record.sessionId,
    chatSessionId: record.chatSessionId,
    time: new Date(record.createdAt ?? Number.NaN).getTime(),
    type: record.messageType,
    text: record.text,
    content: parseContent(record),
    quoteMsg: parseQuote(record),
  }) as ChatMessage;

/** A private message as the chat gateway, a room's history and push messages deliver it. */
export interface PrivateMessageEventData {
  messageId?: number | string;
  clientId?: string;
  fromUserId?: string;
  fromNickname?: string;
  fromAvatar?: string;
  toUserId?: string;
  toNickname?: string;
  toAvatar?: string;
  /** The id of the chat room. */
  sessionId?: string;
  chatSessionId?: unknown;
  createdAt?: string | number;
  messageType?: number;
  text?: string;
  /** JSON, plain text or an object. */
  content?: unknown;
  /** The JSON text of a `ChatMessage`; empty when nothing is quoted. */
  quoteMsg?: string;
}

export const SocketEvent = {
  /** A message that the user has sent or received. */
  NewMsg: 'chat.newMsg',
} as const;

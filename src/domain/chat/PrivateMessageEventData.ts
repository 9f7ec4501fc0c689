/** One private message as the gateway, the history of a room and a push carry it. */
export interface PrivateMessageEventData {
  messageId?: number | string;
  clientId?: string;
  fromUserId?: string;
  fromNickname?: string;
  fromAvatar?: string;
  toUserId?: string;
  toNickname?: string;
  toAvatar?: string;
  /** The id of the room. */
  sessionId?: string;
  chatSessionId?: unknown;
  createdAt?: string | number;
  messageType?: number;
  text?: string;
  /** JSON text, plain words or an object. */
  content?: unknown;
  /** The JSON text of a `ChatMessage`; empty when nothing is quoted. */
  quoteMsg?: string;
}

/** The events of the chat gateway. */
export const SocketEvent = {
  /** A message that the user has sent or received. */
  NewMsg: 'chat.newMsg',
} as const;

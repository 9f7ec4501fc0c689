import type { ChatMessage } from '@/domain/chat/ChatMessage';

/** The events between the message sender, the pending messages, the open chat room and the messages page. */
export type ChatEvent =
  | { type: 'sending-message'; message: ChatMessage }
  | { type: 'send-message-success'; message: ChatMessage }
  | { type: 'send-message-failed'; message: ChatMessage; error: unknown }
  | { type: 'messages-loaded'; messages: ChatMessage[]; source?: string }
  | { type: 'remove-pending-message'; message: ChatMessage }
  | { type: 'pending-message-removed'; message: ChatMessage }
  | { type: 'messages-expired'; messages: ChatMessage[] }
  | { type: 'chat-notification-pressed'; message: ChatMessage };

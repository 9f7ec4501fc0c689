import { asFailedMessage, type ChatMessage, MsgSendStatus } from '@/domain/chat/ChatMessage';
import type { ChatEvent } from '@/services/chat/ChatEvent';
import { makeChatDebug } from '@/services/chat/chatDebug';

const debug = makeChatDebug('global');

/** How long a message may stay in the sending state before it counts as failed, in ms. */
const SEND_TIMEOUT = 120_000;

/** Applies a batch of events. Returns the new pending messages, and those that the user has removed. */
export const applyChatEvents = (before: ChatMessage[], events: ChatEvent[]) => {
  const pending = new Map(before.map((message) => [message.clientId, message]));
  const removed: ChatMessage[] = [];
  for (const event of events) {
    debug('handling chat event %s... ', event.type);
    switch (event.type) {
      case 'sending-message':
        pending.set(event.message.clientId, event.message);
        break;
      case 'send-message-success':
        pending.delete(event.message.clientId);
        break;
      case 'send-message-failed':
        // Keep the event's copy: it has the URLs of the uploaded files. In a browser, the URLs of local files are only
        // valid until the page is closed.
        if (pending.has(event.message.clientId))
          pending.set(event.message.clientId, asFailedMessage(event.message, event.error));
        break;
      case 'messages-loaded':
        for (const [index, entry] of before.entries()) {
          if (!event.messages.some(({ clientId }) => clientId === entry.clientId)) continue;
          debug('removing pending message at index %d: %O', index, entry);
          pending.delete(entry.clientId);
        }
        break;
      case 'remove-pending-message':
        if (!pending.delete(event.message.clientId)) break;
        debug('failed pending message is removed: %O', event.message);
        removed.push(event.message);
    }
  }
  return { pending: [...pending.values()], removed };
};

/** Marks messages that have been sending for too long as failed. Also returns them as `expired`. */
export const expireMessages = (before: ChatMessage[], now: number) => {
  const expired: ChatMessage[] = [];
  const pending = before.map((message) => {
    const { sendStatus, lastSendTime = now } = message;
    if (sendStatus !== MsgSendStatus.sending || now - lastSendTime <= SEND_TIMEOUT) return message;
    debug('pending message expired: %O', message);
    const failed = asFailedMessage(message, 'Timeout');
    expired.push(failed);
    return failed;
  });
  return { pending, expired };
};

import { useMemo } from 'react';
import type { ChatMessage } from '@/domain/chat/ChatMessage';
import { useChatContext } from '@/flows/community/chat/room/ChatContext';
import { makeChatDebug } from '@/services/chat/chatDebug';
import { useGlobalChatContext } from '@/services/chat/GlobalChatContext';
import { privateMessageEventDataToChatMessage } from '@/services/chat/privateMessageEventDataToChatMessage';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { currentUserId } from '@/services/session/currentUserId';
import {
  clientChatMessageFromMessageToSend,
  clientChatMessageToMessageToSend,
  type MessageToSend,
} from './MessageToSend';
import { prepareMessageContent } from './prepareMessageContent';

const debug = makeChatDebug('messageAPI');

/** Drops local file URIs from a quoted message: the other user can't open them, and a data URI may be large. */
const withoutLocalFiles = (name: string, value: unknown) => (name === 'localFileUri' ? undefined : value);

interface HistoryPage {
  limit?: number;
  /** Only older messages than this one. */
  lastMessageId?: ChatMessage['messageId'];
  source?: string;
}

/** The room's API requests. They don't change the message list, but report their progress on `events$`. */
export const useChatMessageAPI = () => {
  const { roomId, targetUserId } = useChatContext();
  const { events$ } = useGlobalChatContext();
  const { defaultService } = useServiceFactory();

  return useMemo(() => {
    /** Rejects only if the send request fails. A failed upload just marks the message as failed. */
    const sendMessage = async (toSend: MessageToSend) => {
      let message = clientChatMessageFromMessageToSend(roomId, toSend);
      events$.next({ type: 'sending-message', message });
      try {
        message = await prepareMessageContent(message);
      } catch (error) {
        // A resent message already had its red dot, so only an alert shows that it failed again.
        if (toSend.clientId) onErrorAlert(error);
        return events$.next({ type: 'send-message-failed', message, error });
      }
      // Another user may have signed in during the upload, and would be the sender. The message's own sender can resend
      // it later.
      if (currentUserId() !== message.from.userId) return;
      const sendChatMessage = {
        toUserId: message.to.userId,
        clientId: message.clientId,
        type: message.type,
        text: message.text ?? '',
        content: JSON.stringify(message.content),
        ext: '',
        quoteMsg: message.quoteMsg ? JSON.stringify(message.quoteMsg, withoutLocalFiles) : '',
      };
      try {
        await defaultService.chatControllerSendMessage({ sendChatMessage });
        events$.next({ type: 'send-message-success', message });
      } catch (error) {
        debug.error('send message error', error, sendChatMessage);
        events$.next({ type: 'send-message-failed', message, error });
        throw error;
      }
    };

    const resendMessage = (message: ChatMessage) => sendMessage(clientChatMessageToMessageToSend(message));

    const fetchMessages = async ({ limit = 100, lastMessageId, source }: HistoryPage = {}) => {
      const records = await defaultService.chatControllerGetMessages({
        cursor: 0,
        limit,
        toUserId: targetUserId,
        latestMessageId: lastMessageId?.toString(),
      });
      const messages = records.map(privateMessageEventDataToChatMessage);
      events$.next({ type: 'messages-loaded', messages: [...messages], source });
      return messages;
    };

    return { sendMessage, resendMessage, fetchMessages };
  }, [roomId, targetUserId, events$, defaultService]);
};

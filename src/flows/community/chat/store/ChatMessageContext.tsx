import { createContext, type PropsWithChildren, use, useEffect, useMemo } from 'react';
import { SocketEvent } from '@/domain/chat/PrivateMessageEventData';
import { useChatContext } from '@/flows/community/chat/room/ChatContext';
import { useChatMessageAPI } from '@/flows/community/chat/sending/useChatMessageAPI';
import { useGlobalChatContext } from '@/services/chat/GlobalChatContext';
import { useChatGatewayEvent } from '@/services/chat/gateway/useChatGatewayEvent';
import { useOnChatBackInTouch } from '@/services/chat/gateway/useOnChatBackInTouch';
import { privateMessageEventDataToChatMessage } from '@/services/chat/privateMessageEventDataToChatMessage';
import { createRoomMessages } from './createRoomMessages';

type RoomMessages = Omit<ReturnType<typeof createRoomMessages>, 'open' | 'receiveMessage'>;

const ChatMessageContext = createContext<RoomMessages | undefined>(undefined);

export const ChatMessageContextProvider = ({ children }: PropsWithChildren) => {
  const { roomId, currentUserId, targetUserId } = useChatContext();
  const { storage, events$, pendingMessages$ } = useGlobalChatContext();
  const { fetchMessages } = useChatMessageAPI();
  const room = useMemo(
    () =>
      createRoomMessages({
        roomId,
        currentUserId,
        targetUserId,
        storage,
        events$,
        pendingMessages$,
        fetchMessages,
      }),
    [roomId, currentUserId, targetUserId, storage, events$, pendingMessages$, fetchMessages],
  );
  useEffect(() => room.open(), [room]);
  useOnChatBackInTouch(room.reload);
  useChatGatewayEvent(
    SocketEvent.NewMsg,
    (record) => record && room.receiveMessage(privateMessageEventDataToChatMessage(record)),
    'chat-message-context',
  );
  return <ChatMessageContext value={room}>{children}</ChatMessageContext>;
};

/** Only for components inside a chat room: there is no provider elsewhere. */
export const useChatMessageContext = () => use(ChatMessageContext) as RoomMessages;

import { createContext, type PropsWithChildren, use, useEffect, useMemo } from 'react';
import { SocketEvent } from '@/domain/chat/PrivateMessageEventData';
import { useGlobalChatContext } from '@/services/chat/GlobalChatContext';
import { useChatGatewayEvent } from '@/services/chat/gateway/useChatGatewayEvent';
import { useOnChatBackInTouch } from '@/services/chat/gateway/useOnChatBackInTouch';
import { privateMessageEventDataToChatMessage } from '@/services/chat/privateMessageEventDataToChatMessage';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { createChatSessions } from './createChatSessions';
import { fetchChatSessions } from './fetchChatSessions';

type ChatSessions = Pick<
  ReturnType<typeof createChatSessions>,
  'sessions$' | 'status$' | 'loadSessions' | 'catchUp'
>;

const ChatSessionContext = createContext<ChatSessions | undefined>(undefined);

export const ChatSessionContextProvider = ({ children }: PropsWithChildren) => {
  const { defaultService } = useServiceFactory();
  const { storage, activeChat$ } = useGlobalChatContext();
  const sessions = useMemo(
    () =>
      createChatSessions({ storage, activeChat$, fetchSessions: () => fetchChatSessions(defaultService) }),
    [storage, activeChat$, defaultService],
  );
  useEffect(() => sessions.start(), [sessions]);
  useOnChatBackInTouch(sessions.catchUp);
  useChatGatewayEvent(
    SocketEvent.NewMsg,
    (record) => record && sessions.receiveMessage(privateMessageEventDataToChatMessage(record)),
    'chat-session-context',
  );
  return <ChatSessionContext value={sessions}>{children}</ChatSessionContext>;
};

/** The cast is safe: the provider wraps the whole app. */
export const useChatSessionContext = () => use(ChatSessionContext) as ChatSessions;

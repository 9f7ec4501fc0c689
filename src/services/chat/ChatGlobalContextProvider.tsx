import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import {
  createAppChat,
  createUserChat,
  emptyNotificationSummary,
  GlobalChatContext,
} from './GlobalChatContext';
import { ChatGatewayContextProvider } from './gateway/ChatGatewayContextProvider';
import { managePendingMessages } from './pending/managePendingMessages';
import { ChatSessionContextProvider } from './sessions/ChatSessionContext';
import { useChatSettings } from './settings/useChatSettings';

/** Provides the chat state that outlives a single screen. */
export const ChatGlobalContextProvider = ({ children }: PropsWithChildren) => {
  const userId = useCurrentUserId();
  const [appChat] = useState(createAppChat);
  const userChat = useMemo(() => createUserChat(userId), [userId]);
  const { settings } = useChatSettings();

  useEffect(() => {
    if (!userId) return;
    const stop = managePendingMessages(userChat);
    return () => {
      stop();
      // The next user must not learn who wrote to this one.
      appChat.receivedChatNotificationSummary$.next(emptyNotificationSummary());
    };
  }, [userId, userChat, appChat]);

  return (
    <GlobalChatContext
      value={useMemo(() => ({ ...appChat, ...userChat, settings }), [appChat, userChat, settings])}
    >
      <ChatGatewayContextProvider>
        <ChatSessionContextProvider>{children}</ChatSessionContextProvider>
      </ChatGatewayContextProvider>
    </GlobalChatContext>
  );
};

import { type PropsWithChildren, useEffect, useState } from 'react';
import { useAuthToken } from '@/services/session/useAuthToken';
import { ChatGatewayContext } from './ChatGatewayContext';
import { createChatGateway } from './createChatGateway';

/** The app's one connection to the chat gateway, open while somebody is signed in. */
export const ChatGatewayContextProvider = ({ children }: PropsWithChildren) => {
  const [token, refreshToken] = useAuthToken();
  const [gateway] = useState(() => createChatGateway(refreshToken));
  useEffect(() => gateway.dispose, [gateway]);
  useEffect(() => gateway.setToken(token), [gateway, token]);
  return <ChatGatewayContext value={gateway}>{children}</ChatGatewayContext>;
};

import { BehaviorSubject, Subject } from 'rxjs';
import { chatFailures, makeChatDebug } from '@/services/chat/chatDebug';
import type { ChatGateway, ChatGatewayStatus } from './ChatGatewayContext';
import type { GatewayEvent, openGatewaySocket } from './openGatewaySocket';

const debug = makeChatDebug('gateway');

/** The app's connection to the chat gateway. Loads the socket's code with the first token, so never for visitors. */
export const createChatGateway = (refreshToken: () => Promise<string | undefined>) => {
  const status$ = new BehaviorSubject<ChatGatewayStatus>('idle');
  const listening$ = new Subject<void>();
  const events$ = new Subject<GatewayEvent>();
  let socket: ReturnType<typeof openGatewaySocket> | undefined;
  let token: string | undefined;
  let isRefreshing = false;

  const addEventListener: ChatGateway['addEventListener'] = (event, listener, tag = 'x') => {
    debug('[%s] listens to %s', tag, event);
    const listening = events$.subscribe(({ name, payload }) => name === event && listener(payload));
    return () => listening.unsubscribe();
  };

  const reconnect = async () => {
    if (status$.value === 'connecting' || isRefreshing) return;
    isRefreshing = true;
    debug('🔑 refreshing user authentication token... ');
    try {
      if (await refreshToken()) debug.success('🔑 auth token refresh successful');
      else debug.warn('🟡 user session seems expired');
    } catch (failure) {
      chatFailures.error('❌ failed to refresh user auth token: ', failure);
    } finally {
      isRefreshing = false;
    }
  };

  const loadSocket = async () => {
    try {
      const { openGatewaySocket } = await import('./openGatewaySocket');
      if (!token || socket) return;
      socket = openGatewaySocket({ status$, listening$, events$, reconnect });
      socket.setToken(token);
    } catch (failure) {
      // The next token triggers another attempt.
      debug.error('❌ failed to load the socket client: ', failure);
      status$.next('error');
    }
  };

  const setToken = (next: string | undefined) => {
    if (next) debug(token ? '🔑 auth token refreshed' : '🔑 auth token initialized');
    else debug('🔑 auth token: <none>');
    token = next;
    if (socket) socket.setToken(token);
    else if (token) void loadSocket();
  };

  const dispose = () => {
    debug('💥 cleanup and dispose');
    socket?.dispose();
    socket = undefined;
    token = undefined;
  };

  return { status$, listening$, addEventListener, reconnect, setToken, dispose };
};

import { format } from 'date-fns/format';
import { type BehaviorSubject, type Subject, Subscription, timer } from 'rxjs';
import { io } from 'socket.io-client';
import { returnToForeground$ } from '@/services/async/returnToForeground$';
import { chatFailures, isChatDebugEnabled, makeChatDebug } from '@/services/chat/chatDebug';
import { makeDebug } from '@/services/debug';
import { appEnvironment } from '@/services/environment';
import type { ChatGatewayStatus } from './ChatGatewayContext';
import { isTokenExpired, jwtDecode } from './idToken';

const debug = makeChatDebug('gateway');
const transportDebug = makeDebug('chat:gateway:io', isChatDebugEnabled('gatewayIO'));

/** In ms. The client also takes this long to notice that a new connection broke before the gateway's first message. */
const CONNECTION_TIMEOUT = 20_000;
/** In ms. Delays a reconnection after the server has closed the connection, or the app is in the foreground again. */
const RECONNECT_DELAY = 3000;
const DISCONNECT_PACKET = 1;

export interface GatewayEvent {
  name: string;
  payload: unknown;
}
interface GatewayOutlets {
  status$: BehaviorSubject<ChatGatewayStatus>;
  listening$: Subject<void>;
  events$: Subject<GatewayEvent>;
  reconnect(): void;
}

const logTokenTimes = (token: string) => {
  const times = jwtDecode(token);
  if (!times) return;
  debug(
    '🔑 authenticated at %s, token issued at %s, will expire at %s',
    () => format(times.auth_time * 1000, 'MMM d HH:mm:ss'),
    () => format(times.iat * 1000, 'HH:mm:ss'),
    () => format(times.exp * 1000, 'HH:mm:ss'),
  );
};

/** The WebSocket client. Stays connected as long as it has a token, and sends each new token to the gateway. */
export const openGatewaySocket = ({ status$, listening$, events$, reconnect }: GatewayOutlets) => {
  debug('🚀 initializing socket connection... ');
  const endpoint = appEnvironment.chatGatewayWsEndpoint;
  const socket = io(endpoint, {
    autoConnect: false,
    reconnection: true,
    timeout: CONNECTION_TIMEOUT,
    transports: ['websocket'],
  });
  const waits = new Subscription();
  const later = (act: () => void) => waits.add(timer(RECONNECT_DELAY).subscribe(act));
  let token: string | undefined;

  const connect = () => {
    if (!token) return debug.warn('🟡 no user auth token available, connect skipped');
    status$.next('connecting');
    debug('⌛ connecting to %s... ', endpoint);
    socket.connect();
  };
  const disconnect = () => {
    debug('⌛ disconnecting... ');
    socket.disconnect();
    status$.next('disconnected');
  };
  const sendToken = () => {
    socket.emit('auth.jwt', token);
    debug.success('✅ emitted current user auth token');
    // Also emit for a fresh token on an open connection: if the previous one had expired, events were missed.
    listening$.next();
  };

  socket.onAny((name: string, payload: unknown) => events$.next({ name, payload }));
  socket.on('connect', () => {
    sendToken();
    status$.next('connected');
    debug.success('🟢 connected to %s 🎉', endpoint);
  });
  socket.on('message', (message) => debug.info('🔥 received message: %s', message));
  socket.on('disconnect', () => {
    status$.next('disconnected');
    debug.warn('🔴 disconnected');
  });

  const transport = socket.io;
  transport.on('open', () => transportDebug('websocket transport open'));
  transport.on('close', () => transportDebug('websocket transport closed'));
  transport.on('ping', () => transportDebug('🎾 websocket transport ping from server'));
  transport.on('error', (failure) => {
    status$.next('error');
    chatFailures.error('chat gateway websocket transport error: ', failure);
    transportDebug.error('❌ websocket transport error: ', failure);
  });
  transport.on('packet', (packet) => {
    transportDebug('received packet: %O', packet);
    if (packet.type !== DISCONNECT_PACKET) return;
    // The client reconnects automatically, except when the server has closed the connection.
    transportDebug.warn('server closed this connection actively');
    transportDebug('reconnecting manually in 3s... ');
    later(() => socket.connected || connect());
  });
  transport.on('reconnect', (attempts) => {
    status$.next('connected');
    transportDebug('websocket transport reconnected to %s after #%d attempts', endpoint, attempts);
  });
  transport.on('reconnect_attempt', (attempt) => {
    if (status$.value !== 'connecting') status$.next('connecting');
    transportDebug('websocket transport reconnecting... %d', attempt);
  });
  transport.on('reconnect_error', (failure) => {
    status$.next('error');
    chatFailures.error('chat gateway websocket reconnect error: ', failure);
    transportDebug.error('❌ websocket transport reconnect error: ', failure);
  });
  transport.on('reconnect_failed', () => {
    status$.next('error');
    transportDebug.error('❌ websocket transport failed to reconnect to %s', endpoint);
  });

  waits.add(
    returnToForeground$.subscribe(() => {
      debug('🌈 app becomes foreground, connection status: %s, token expired: %s', status$.value, () =>
        token ? isTokenExpired(token) : 'n/a',
      );
      later(() => {
        // Android pauses timers in the background, so the client only notices missed pings when it sends something:
        // send the token. Don't send an expired one, which would make the gateway stop sending events; the next token
        // is sent anyway.
        if (socket.connected && token && !isTokenExpired(token)) socket.emit('auth.jwt', token);
        if (socket.connected) return debug.success('✅ stays connected on app becomes foreground');
        debug.warn('🔥 connection lost while in background, reconnecting...');
        reconnect();
      });
    }),
  );

  return {
    setToken(next: string | undefined) {
      token = next;
      if (!token) {
        debug('💥 disconnect and cleanup on user signed out');
        return disconnect();
      }
      logTokenTimes(token);
      if (socket.connected) return sendToken();
      connect();
      debug('🔑 user session pending, will be updated on connected... ');
    },
    dispose() {
      waits.unsubscribe();
      disconnect();
      socket.offAny().off();
      transport.off();
    },
  };
};

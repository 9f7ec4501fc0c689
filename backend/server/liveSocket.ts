import type { Server } from 'node:http';
import { WebSocketServer } from 'ws';
import type { SessionHost } from '@/wire/protocol';
import { isLocalCaller } from './callers';

const LARGEST_MESSAGE = 10_000_000;
const UNREADABLE = 1007;

/** The websocket that sends changes of documents, presence and messages to the app's windows. */
export const openLiveSocket = (http: Server, host: SessionHost) => {
  const sockets = new WebSocketServer({ noServer: true, maxPayload: LARGEST_MESSAGE });
  http.on('upgrade', (request, socket, head) => {
    const [path = ''] = (request.url ?? '').split('?');
    if (path.startsWith('/socket.io/')) return; // handled by the chat gateway
    if (path !== '/live' || !isLocalCaller(request.headers)) return void socket.destroy();
    sockets.handleUpgrade(request, socket, head, (window) => {
      const session = host.connect((text) => window.send(text));
      window.on('message', (data) => {
        const text = String(data);
        try {
          if (!text.startsWith('{')) throw new SyntaxError(text);
          session.receive(text);
        } catch {
          window.close(UNREADABLE, 'This message is no record.');
        }
      });
      window.on('error', (failure) => console.error(`A window broke off: ${failure.message}`));
      window.on('close', () => session.close());
    });
  });
  return {
    close: () => {
      for (const window of sockets.clients) window.terminate();
    },
  };
};

import type { Server } from 'node:http';
import type { Accounts } from '@backend/market';
import { Server as SocketServer } from 'socket.io';
import { isLocalCaller } from './callers';

export interface ChatGateway {
  /** Sends an event to every window of this user. The data is sent as JSON text, as the app expects it. */
  send(userId: string, event: string, data: object): void;
}

/** The websocket that brings chat events. A socket belongs to the user whose ID token it has sent last. */
export const openChatGateway = (http: Server, accounts: Accounts) => {
  const sockets = new SocketServer(http, {
    transports: ['websocket'],
    serveClient: false,
    // Leave other upgrade requests open: they belong to the server's other websocket.
    destroyUpgrade: false,
    allowRequest: ({ headers }, allow) => allow(null, isLocalCaller(headers)),
  });
  sockets.on('connection', (socket) => {
    socket.on('auth.jwt', (idToken: unknown) => {
      for (const room of socket.rooms) if (room !== socket.id) socket.leave(room);
      const account = accounts.verify(String(idToken));
      if (account) socket.join(`user:${account.uid}`);
    });
  });
  const gateway: ChatGateway = {
    send: (userId, event, data) => void sockets.to(`user:${userId}`).emit(event, JSON.stringify({ data })),
  };
  /** Also closes the HTTP server. */
  const close = () => sockets.close();
  return { ...gateway, close };
};

import type { AddressInfo } from 'node:net';
import type { Hub } from '@backend/hub/hub';
import { type RawData, type WebSocket, WebSocketServer } from 'ws';
import { fromText, type Operation, type Params, type ServerMessage, toText } from '@/wire/protocol';

interface Request {
  r: number;
  a: string;
  b: { p?: string; d?: unknown };
}

/** Connects one client of the real SDK to a session of the hub, signed in as `uid`. */
const serve = (hub: Hub, uid: string, socket: WebSocket, host: string) => {
  const paths = new Map<number, string>();
  let lastNumber = 0;
  const send = (type: string, content: object) => socket.send(JSON.stringify({ t: type, d: content }));

  const session = hub.connect((text) => {
    const message = fromText(text) as ServerMessage;
    if ('event' in message && message.event === 'treeValue')
      send('d', { a: 'd', b: { p: paths.get(message.listener), d: message.value } });
    else if ('request' in message && message.request > 0)
      send('d', { r: message.request, b: { s: 'failure' in message ? 'permission_denied' : 'ok', d: {} } });
  });
  const sendRequest = <O extends Operation>(request: number, operation: O, params: Params<O>) =>
    session.receive(toText({ request, operation, question: params }));
  sendRequest(0, 'signIn', { way: 'customToken', token: hub.accounts.customToken(uid) });

  const handleRequest = ({ r, a, b }: Request) => {
    const path = b.p?.replace(/^\//, '') ?? '';
    const values = b.d as Record<string, unknown>;
    if (a === 'q') {
      paths.set(++lastNumber, path);
      return sendRequest(r, 'listenToTree', { listener: lastNumber, path });
    }
    if (a === 'p') return sendRequest(r, 'setTreeValue', { path, value: b.d });
    if (a === 'm') return sendRequest(r, 'updateTree', { path, values });
    if (a === 'om') return sendRequest(r, 'updateTreeOnDisconnect', { path, values });
    if (a === 'oc') return sendRequest(r, 'cancelOnDisconnect', { path });
    send('d', { r, b: { s: 'ok', d: {} } });
  };

  // A long message arrives in several pieces; a message with their number comes first.
  let piecesLeft = 0;
  let pieces = '';
  socket.on('message', (raw: RawData) => {
    const piece = String(raw);
    if (!piecesLeft && /^\d+$/.test(piece)) {
      piecesLeft = Number(piece);
      return;
    }
    pieces += piece;
    piecesLeft = Math.max(piecesLeft - 1, 0);
    if (piecesLeft) return;
    const { d } = JSON.parse(pieces) as { d: Request };
    pieces = '';
    handleRequest(d);
  });
  socket.on('close', () => session.close());
  send('c', { t: 'h', d: { ts: Date.now(), v: '5', h: host, s: 'session' } });
};

/** Starts a server that speaks the part of the realtime database's protocol that presence needs, on the local tree. */
export const speakTree = async (hub: Hub, uid: string) => {
  const server = new WebSocketServer({ port: 0, host: '127.0.0.1' });
  await new Promise((resolve) => server.once('listening', resolve));
  const host = `127.0.0.1:${(server.address() as AddressInfo).port}`;
  server.on('connection', (socket) => serve(hub, uid, socket, host));
  return {
    databaseURL: `http://${host}?ns=demo`,
    close: () => {
      for (const socket of server.clients) socket.terminate();
      return new Promise((resolve) => server.close(resolve));
    },
  };
};

import type { AddressInfo } from 'node:net';
import { createHub } from '@backend/hub/hub';
import { filter, firstValueFrom } from 'rxjs';
import { WebSocket, WebSocketServer } from 'ws';
import { docDataWithId } from '@/services/cloud';
import { createLocalCloud } from './localCloud';
import { webSocketTransport } from './webSocketTransport';

const serve = async (hub: ReturnType<typeof createHub>, port: number) => {
  const server = new WebSocketServer({ port, host: '127.0.0.1' });
  await new Promise((resolve) => server.once('listening', resolve));
  server.on('connection', (socket) => {
    const session = hub.connect((text) => socket.send(text));
    socket.on('message', (text) => session.receive(String(text)));
    socket.on('close', () => session.close());
  });
  const close = () => {
    for (const socket of server.clients) socket.terminate();
    return new Promise((resolve) => server.close(resolve));
  };
  return { port: (server.address() as AddressInfo).port, close };
};

test('a window reconnects after the backend has restarted, and receives the latest data', async () => {
  const hub = createHub();
  const { port, close } = await serve(hub, 0);
  const transport = webSocketTransport(
    `ws://127.0.0.1:${port}`,
    WebSocket as unknown as typeof globalThis.WebSocket,
  );
  const cloud = createLocalCloud(transport);
  const show = docDataWithId(cloud.firestore().doc('liveStreams/1'));
  expect(await firstValueFrom(show)).toEqual({ id: '1' });

  const changed = firstValueFrom(show.pipe(filter(({ title }) => title === 'Hats')));
  await close();
  hub.documents.set('liveStreams/1', { title: 'Hats' });
  const restarted = await serve(hub, port);
  expect(await changed).toEqual({ id: '1', title: 'Hats' });
  cloud.close();
  await restarted.close();
});

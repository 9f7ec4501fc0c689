import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Accounts } from '@backend/market';
import { io, type Socket } from 'socket.io-client';
import { openChatGateway } from './chatGateway';

test('a chat event reaches only windows whose latest token belongs to the user', async () => {
  const accounts = {
    verify: (token: string) => (['ann', 'bob'].includes(token) ? { uid: token, claims: {} } : null),
  } as Accounts;
  const http = createServer().listen(0, '127.0.0.1');
  await once(http, 'listening');
  const gateway = openChatGateway(http, accounts);
  const heard: string[] = [];
  const open = async (name: string, ...tokens: string[]) => {
    const { port } = http.address() as AddressInfo;
    const socket: Socket = io(`http://127.0.0.1:${port}`, { transports: ['websocket'] });
    socket.on('news', (text) => heard.push(`${name} ${text}`));
    await new Promise<void>((resolve) => socket.on('connect', resolve));
    for (const token of tokens) socket.emit('auth.jwt', token);
    return socket;
  };
  const sockets = [
    await open('ann', 'ann'),
    await open('ann again', 'bob', 'ann'),
    await open('bob', 'ann', 'bob'),
    await open('forger', 'ann', 'forged'),
    await open('visitor'),
  ];
  await new Promise((resolve) => setTimeout(resolve, 100));
  gateway.send('ann', 'news', { text: 'hello' });
  await new Promise((resolve) => setTimeout(resolve, 100));
  expect(heard.sort()).toEqual(['ann again {"data":{"text":"hello"}}', 'ann {"data":{"text":"hello"}}']);
  for (const socket of sockets) socket.close();
  await gateway.close();
});

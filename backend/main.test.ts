import { spawn } from 'node:child_process';
import { on, once } from 'node:events';
import { join } from 'node:path';
import { io } from 'socket.io-client';

test('a message that makes a listener fail is logged, and the market stays open', async () => {
  const backend = spawn(process.execPath, ['--import', 'tsx', join(__dirname, 'main.ts'), '--port', '0']);
  const ended = once(backend, 'exit');
  try {
    const [address = ''] = /http:\S+/.exec(String(await once(backend.stdout, 'data'))) ?? [];
    const socket = io(address, { transports: ['websocket'], reconnection: false });
    socket.emit('auth.jwt', { toString: 7 });
    for await (const [text] of on(backend.stderr, 'data')) if (String(text).includes('TypeError')) break;
    socket.close();
    expect((await fetch(`${address}/analytics`)).status).toBe(200);
  } finally {
    backend.kill();
    await ended;
  }
}, 60_000);

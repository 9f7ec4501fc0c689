import { spawn } from 'node:child_process';
import { on, once } from 'node:events';
import { mkdtemp, readdir, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { text } from 'node:stream/consumers';
import { setTimeout as sleep } from 'node:timers/promises';
import { io } from 'socket.io-client';

const market = (...options: string[]) =>
  spawn(process.execPath, ['--import', 'tsx', join(__dirname, 'main.ts'), '--port', '0', ...options]);
const addressOf = async ({ stdout }: ReturnType<typeof market>) =>
  /http:\S+/.exec(String(await once(stdout, 'data')))?.[0] ?? '';

test('the backend logs a malformed message and keeps running, even if its output is no longer read', async () => {
  const backend = market();
  const ended = once(backend, 'exit');
  try {
    const address = await addressOf(backend);
    const socket = io(address, { transports: ['websocket'], reconnection: false });
    socket.emit('auth.jwt', { toString: 7 });
    for await (const [words] of on(backend.stderr, 'data')) if (String(words).includes('TypeError')) break;
    // The process that reads the output ends, and then another error is logged.
    backend.stdout.destroy();
    backend.stderr.destroy();
    socket.emit('auth.jwt', { toString: 7 });
    await sleep(200);
    socket.close();
    expect((await fetch(`${address}/analytics`)).status).toBe(200);
  } finally {
    backend.kill();
    await ended;
  }
}, 60_000);

test('the backend refuses a data file that another running backend uses, but takes over after a crash', async () => {
  const folder = await mkdtemp(join(tmpdir(), 'market-'));
  const file = join(folder, 'market.json');
  const first = market('--data', file);
  try {
    await addressOf(first);
    const second = market('--data', file);
    const words = await text(second.stderr);
    expect(words).toContain(`Another local backend (process ${first.pid}) stores its data in ${file}.`);
    expect(second.exitCode ?? (await once(second, 'exit'))[0]).toBe(1);

    first.kill('SIGKILL');
    await once(first, 'exit');
    const third = market('--data', file);
    expect(await addressOf(third)).toMatch(/^http/);
    third.kill();
    await once(third, 'exit');
    expect((await readdir(folder)).sort()).toEqual(['market.json']);
  } finally {
    first.kill();
    await rm(folder, { recursive: true });
  }
}, 60_000);

test.each(['{ "documents": { "profiles/ad', '{ "name": "another program" }', 'null'])(
  'a data file with the content %s is reported as invalid and left unchanged',
  async (content) => {
    const folder = await mkdtemp(join(tmpdir(), 'market-'));
    const file = join(folder, 'notes.json');
    await writeFile(file, content);
    const backend = market('--data', file);
    try {
      expect(await text(backend.stderr)).toMatch(
        new RegExp(`^${file} is damaged, or is not a data file.*\n$`),
      );
      expect([await readdir(folder), await readFile(file, 'utf8')]).toEqual([['notes.json'], content]);
    } finally {
      backend.kill();
      await rm(folder, { recursive: true });
    }
  },
  60_000,
);

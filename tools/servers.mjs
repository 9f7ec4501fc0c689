// The servers of `npm start` and `npm run dev`: when one of them ends, all end.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });
export const freePort = async (port) => ((await isFree(port)) ? port : freePort(port + 1));

const children = [];
const stop = (code) => {
  for (const child of children) child.kill();
  process.exit(code);
};
export const run = (args, env) => {
  const child = spawn(process.execPath, args, {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, ...env },
  });
  child.on('exit', (code) => stop(code ?? 0));
  children.push(child);
};
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

/** The text at this address, as soon as there is one. */
export const answers = async (address) => {
  for (;;) {
    const reply = await fetch(address).catch(() => null);
    if (reply?.ok) return reply.text();
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
};

/** Options after `npm start --` or `npm run dev --` go to the backend. */
export const runBackend = (port, ...options) =>
  run([
    '--import',
    'tsx',
    'backend/main.ts',
    '--port',
    port,
    '--sms-codes',
    ...options,
    ...process.argv.slice(2),
  ]);

export const invite = (address) =>
  console.log(`\nOpen ${address} in a browser, and once more in another window for a friend.\n`);

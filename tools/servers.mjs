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

/** Requests this URL until that succeeds, and resolves to the text. */
export const waitForPage = async (address) => {
  for (;;) {
    const reply = await fetch(address).catch(() => null);
    if (reply?.ok) return reply.text();
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
};

/** Starts the local backend and resolves to its port. Ends the process if the requested port is taken. */
export const runBackend = async ({ port: requestedPort, data }, ...options) => {
  const port = requestedPort ?? (await freePort(4800));
  if (!(await isFree(port))) {
    console.error(`Port ${port} is in use: end the other program, or choose another port with --port.`);
    stop(1);
  }
  const kept = data === undefined ? [] : ['--data', data];
  run(['--import', 'tsx', 'backend/main.ts', '--port', port, '--sms-codes', ...kept, ...options]);
  return port;
};

export const invite = (address) =>
  console.log(`\nOpen ${address} in a browser. For a second user, open it in a private window too.\n`);

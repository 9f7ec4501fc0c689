// npm start: the local market and the web app, ready for several windows.
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { hasKeys } from './keys.js';
import { installPackages } from './prepare.mjs';

installPackages();

const isFree = (port) =>
  new Promise((resolve) => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
  });
const freePort = async (port) => ((await isFree(port)) ? port : freePort(port + 1));

const children = [];
const stop = (code) => {
  for (const child of children) child.kill();
  process.exit(code);
};
const run = (args, env) => {
  const child = spawn(process.execPath, args, {
    stdio: ['ignore', 'inherit', 'inherit'],
    env: { ...process.env, ...env },
  });
  child.on('exit', (code) => stop(code ?? 0));
  children.push(child);
};
process.on('SIGINT', () => stop(0));
process.on('SIGTERM', () => stop(0));

const answers = async (address) => {
  for (;;) {
    const reply = await fetch(address).catch(() => null);
    if (reply?.ok) return reply.text();
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
};

const webPort = await freePort(8081);
const settings = { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', BROWSER: 'none' };
if (!hasKeys(process.env)) {
  const backendPort = await freePort(4800);
  settings.EXPO_PUBLIC_LOCAL_BACKEND = `http://127.0.0.1:${backendPort}`;
  run(['--import', 'tsx', 'backend/main.ts', '--port', backendPort, '--sms-codes', ...process.argv.slice(2)]);
}
run(['node_modules/expo/bin/cli', 'start', '--localhost', '--port', webPort], settings);

// The first visitor need not wait for the bundle: it is made now.
const app = `http://localhost:${webPort}`;
const page = await answers(app);
const bundle = /<script src="([^"]+)"/.exec(page)?.[1];
if (bundle) await answers(new URL(bundle, app));
console.log(`\nOpen ${app} in a browser, and once more in another window for a friend.\n`);

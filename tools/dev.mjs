// npm run dev: the local market and the development bundler, which reloads on save and serves phones too.
import { hasKeys } from './keys.js';
import { installPackages } from './prepare.mjs';
import { answers, freePort, invite, run, runBackend } from './servers.mjs';

installPackages();

const webPort = await freePort(8081);
const settings = { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', BROWSER: 'none' };
if (!hasKeys(process.env)) {
  const backendPort = await freePort(4800);
  settings.EXPO_PUBLIC_LOCAL_BACKEND = `http://127.0.0.1:${backendPort}`;
  runBackend(backendPort);
}
run(['node_modules/expo/bin/cli', 'start', '--localhost', '--port', webPort], settings);

// The first visitor need not wait for the bundle: it is made now.
const app = `http://localhost:${webPort}`;
const page = await answers(app);
const bundle = /<script src="([^"]+)"/.exec(page)?.[1];
if (bundle) await answers(new URL(bundle, app));
invite(app);

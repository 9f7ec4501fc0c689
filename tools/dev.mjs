// npm run dev: the local backend and the development bundler, which reloads on save and serves the phone app too.
import { hasCloud } from './keys.js';
import { readOptions } from './options.mjs';
import { installPackages } from './prepare.mjs';
import { freePort, invite, run, runBackend, waitForPage } from './servers.mjs';
import { loadEnvFile } from './settings.js';

const options = readOptions();
installPackages();
loadEnvFile();

const webPort = await freePort(8081);
const settings = { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', BROWSER: 'none' };
/** Pairs of a port on the phone and the port here to which it is forwarded. The app expects the bundler on 8081. */
const phonePorts = [[8081, webPort]];
if (!hasCloud(process.env)) {
  const backendPort = await runBackend(options);
  settings.EXPO_PUBLIC_LOCAL_BACKEND = `http://127.0.0.1:${backendPort}`;
  phonePorts.push([backendPort, backendPort]);
}
run(['node_modules/expo/bin/cli', 'start', '--localhost', '--port', webPort], settings);

// Request the bundle now, so that the first visitor doesn't have to wait for it.
const app = `http://localhost:${webPort}`;
const page = await waitForPage(app);
const bundle = /<script src="([^"]+)"/.exec(page)?.[1];
if (bundle) await waitForPage(new URL(bundle, app));
invite(app);
console.log('For an Android device or emulator (docs/phones.md):');
for (const [there, here] of phonePorts) console.log(`  adb reverse tcp:${there} tcp:${here}`);

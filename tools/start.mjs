// npm start: the web app as visitors get it. The local backend serves the app and the API from the same origin.
import { spawnSync } from 'node:child_process';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { hasCloud } from './keys.js';
import { readOptions } from './options.mjs';
import { changedAt, installPackages } from './prepare.mjs';
import { invite, runBackend, waitForPage } from './servers.mjs';
import { buildStamp, loadEnvFile, publicSettings } from './settings.js';

const options = readOptions();
installPackages();
loadEnvFile();

// Not "dist": `npm test` and `npm run build:web` write there.
const folder = 'dist-local';
const sources = [
  'src',
  'assets',
  'public',
  'tools/web',
  'tools/keys.js',
  'tools/settings.js',
  'index.ts',
  'index.browser.ts',
  'app.json',
  'app.config.js',
  'tsconfig.json',
  'rsbuild.config.mjs',
  'package-lock.json',
];
const env = {
  ...process.env,
  ...buildStamp(process.env),
  ...(hasCloud(process.env) ? {} : { EXPO_PUBLIC_LOCAL_BACKEND: '/' }),
};
const settings = JSON.stringify(publicSettings(env));
/** Written after a build that went well, with the settings that it was made with. */
const stamp = join(folder, 'settings.json');

const withContents = (path) =>
  existsSync(path) && statSync(path).isDirectory()
    ? [path, ...readdirSync(path, { recursive: true }).map((name) => join(path, name))]
    : [path];
const builtAt = existsSync(stamp) && readFileSync(stamp, 'utf8') === settings ? changedAt(stamp) : 0;

if (sources.flatMap(withContents).some((path) => changedAt(path) > builtAt)) {
  console.log('Building the web app…');
  const rsbuild = ['node_modules/@rsbuild/core/bin/rsbuild.js', 'build', '--no-env', '--dist-path', folder];
  const { status } = spawnSync(process.execPath, [...rsbuild, '--log-level', 'warn'], {
    env,
    stdio: 'inherit',
  });
  if (status !== 0) process.exit(status ?? 1);
  writeFileSync(stamp, settings);
}

const port = await runBackend(options, '--web', folder);
await waitForPage(`http://127.0.0.1:${port}`);
invite(`http://127.0.0.1:${port}`);

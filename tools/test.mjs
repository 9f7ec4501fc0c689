// npm test: all checks that must pass before a change is merged. `npm test -- lint types` runs only the named steps.
// The steps are lint (which includes imports), imports, types, unit, web, customers, phones and walks.
import { spawn } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { needed } from './keys.js';
import { installChromium, installOtherBrowsers, installPackages } from './prepare.mjs';

const walks = readdirSync('e2e').filter((file) => file.endsWith('.test.ts'));
const webBuild = ['node_modules/@rsbuild/core/bin/rsbuild.js', 'build', '--no-env'];
const steps = {
  lint: ['node_modules/@biomejs/biome/bin/biome', 'ci', '.'],
  imports: ['tools/imports.mjs'],
  types: ['node_modules/typescript/bin/tsc', '--noEmit'],
  unit: ['node_modules/jest/bin/jest.js'],
  web: webBuild,
  customers: [...webBuild, '--dist-path', 'dist-customers'],
  phones: ['tools/phones.mjs'],
  // Each browser window itself draws the video of seeded hosts: more tests at once would only slow each other down.
  walks: [
    ...['--import', 'tsx', '--test', '--test-concurrency=2', '--test-reporter=spec'],
    ...walks.map((file) => `e2e/${file}`),
  ],
};
const asked = process.argv.slice(2).flatMap((name) => (name === 'lint' ? [name, 'imports'] : name));
const unknown = asked.filter((name) => !Object.hasOwn(steps, name));
if (unknown.length) {
  console.error(`Unknown: ${unknown.join(', ')}. The steps are ${Object.keys(steps).join(', ')}.`);
  process.exit(1);
}

installPackages();
process.env.CHROMIUM = installChromium();
installOtherBrowsers();

const env = {
  ...process.env,
  CI: 'true',
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  // With a deployment's keys from .env, the tests would use its services.
  EXPO_NO_DOTENV: '1',
  EXPO_PUBLIC_LOCAL_BACKEND: '/',
};
// Builds for the browser tests make the app's `Cloud` global, have a plain text input instead of the six-cell code
// input, and don't ask for notification permission.
const builds = { ...env, EXPO_PUBLIC_E2E: '1' };
/** The settings of a deployment's build, with services that don't exist. */
const deployment = {
  ...env,
  ...Object.fromEntries(needed.map((name) => [name, 'https://service.invalid'])),
  EXPO_PUBLIC_ENV: 'production',
  EXPO_PUBLIC_LOCAL_BACKEND: '',
  EXPO_PUBLIC_FIREBASE_CONFIG: JSON.stringify({
    apiKey: 'key',
    projectId: 'market',
    databaseURL: 'https://market.service.invalid',
    authDomain: 'service.invalid',
  }),
};
const environments = { unit: env, customers: deployment };

const counts = { passed: 0, failed: 0 };
const count = (output) => {
  for (const [, passed, failed] of output.matchAll(/^(\d+) passed, (\d+) failed/gm)) {
    counts.passed += Number(passed);
    counts.failed += Number(failed);
  }
  counts.passed += Number(/^ℹ pass (\d+)$/m.exec(output)?.[1] ?? 0);
  counts.failed += Number(/^ℹ fail (\d+)$/m.exec(output)?.[1] ?? 0);
};

const run = async (name) => {
  if (asked.length && !asked.includes(name)) return true;
  const started = Date.now();
  const child = spawn(process.execPath, steps[name], {
    env: environments[name] ?? builds,
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => (output += text));
  const code = await new Promise((resolve) => child.on('close', resolve));
  count(output);
  console.log(`${code ? '✗' : '✓'} ${name} (${Math.round((Date.now() - started) / 1000)} s)`);
  if (code || name === 'unit' || name === 'walks') console.log(output);
  return code === 0;
};
const together = async (...names) => (await Promise.all(names.map(run))).every(Boolean);

const good =
  (await together('lint', 'imports', 'types')) &&
  (await together('unit', 'web', 'customers', 'phones')) &&
  (await together('walks'));
console.log(`${counts.passed} passed, ${counts.failed} failed`);
process.exit(good ? 0 : 1);

// Bundles the app for Android and iOS, and compiles both bundles with Hermes. That fails on syntax and regular
// expressions which Hermes doesn't support.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';

const OUTPUT = 'dist-phones';
const systems = ['android', 'ios'];

// The compiler must be the one that belongs to the installed React Native.
const fromReactNative = createRequire(import.meta.resolve('react-native/package.json'));
const hermesc = join(
  fromReactNative.resolve('hermes-compiler/package.json'),
  '../hermesc',
  { darwin: 'osx-bin', win32: 'win64-bin' }[process.platform] ?? 'linux64-bin',
  'hermesc',
);

const run = (program, ...parameters) => {
  const { status, error } = spawnSync(program, parameters, { stdio: 'inherit' });
  if (error) throw error;
  if (status !== 0) process.exit(1);
};

const platforms = systems.flatMap((system) => ['--platform', system]);
run(
  process.execPath,
  'node_modules/expo/bin/cli',
  'export',
  ...platforms,
  '--no-bytecode',
  '--no-minify',
  '--output-dir',
  OUTPUT,
);

for (const system of systems) {
  const folder = join(OUTPUT, '_expo/static/js', system);
  const bundles = readdirSync(folder).map((file) => join(folder, file));
  // Expo would optimise the bytecode, which takes a minute per bundle instead of ten seconds.
  for (const bundle of bundles) run(hermesc, '-O0', '-w', '-emit-binary', '-out', `${bundle}.hbc`, bundle);
}

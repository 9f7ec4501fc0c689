// The settings of every build of the app, whichever bundler makes it.
const { spawnSync } = require('node:child_process');
const { existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const root = join(__dirname, '..');

/** Both bundlers read `.env` themselves; this is for the tools that run without them. The shell's values win. */
exports.loadEnvFile = () => {
  const file = join(root, '.env');
  if (existsSync(file) && !process.env.EXPO_NO_DOTENV) process.loadEnvFile(file);
};

/** Returns the command's output, or undefined if the folder is not a repository itself or git is missing. */
const git = (folder, ...command) => {
  if (!existsSync(join(folder, '.git'))) return undefined;
  const { status, stdout } = spawnSync('git', command, { cwd: folder, encoding: 'utf8' });
  return status === 0 ? stdout.trim() : undefined;
};

/** The settings that name a build. A deployment may give its own revision and code; the version is app.json's. */
exports.buildStamp = (environment, folder = root) => ({
  EXPO_PUBLIC_VERSION: JSON.parse(readFileSync(join(root, 'app.json'), 'utf8')).expo.version,
  EXPO_PUBLIC_REVISION:
    environment.EXPO_PUBLIC_REVISION || git(folder, 'rev-parse', 'HEAD') || '0'.repeat(40),
  EXPO_PUBLIC_BUILD_CODE:
    environment.EXPO_PUBLIC_BUILD_CODE || git(folder, 'rev-list', '--count', 'HEAD') || '0',
});

/** The settings that are written into the code, in a fixed order. */
exports.publicSettings = (environment) =>
  Object.fromEntries(
    Object.entries(environment)
      .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
      .sort(),
  );

/** The result of app.json and app.config.js, without what only the native build may know. */
exports.appConfig = () => require('expo/config').getConfig(root, { isPublicConfig: true }).exp;

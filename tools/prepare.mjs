// Installs what the npm scripts need on a fresh clone.
import { spawnSync } from 'node:child_process';
import { existsSync, statSync } from 'node:fs';
import { delimiter, join } from 'node:path';

/** When the file was changed, in ms, or 0 if it is missing. */
export const changedAt = (file) => (existsSync(file) ? statSync(file).mtimeMs : 0);

/** Runs `npm ci` when the packages are missing or older than the lock file. */
export const installPackages = () => {
  if (changedAt('node_modules/.package-lock.json') >= changedAt('package-lock.json')) return;
  console.log('Installing packages…');
  const npm = spawnSync('npm', ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (npm.status !== 0) process.exit(npm.status ?? 1);
};

const browserNames = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
const knownPlaces = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
];
const findChromium = () => {
  const folders = (process.env.PATH ?? '').split(delimiter);
  const places = folders.flatMap((folder) => browserNames.map((name) => join(folder, name)));
  return [process.env.CHROMIUM, ...places, ...knownPlaces].find((place) => place && existsSync(place));
};

const mayInstall = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
/** Packages that can't be installed are skipped; apt-get prints why. */
const installSystemPackages = (...names) => {
  const aptGet = (...args) =>
    spawnSync('apt-get', [...args, '-qq'], { stdio: ['ignore', 'ignore', 'inherit'] });
  aptGet('update');
  // One after the other: if the system doesn't know one of them, installing all at once would install none.
  for (const name of names) aptGet('install', '-y', '--no-install-recommends', name);
};

/** Returns the path of Chromium, for the browser tests. Installs it first if it is missing and we may do so. */
export const installChromium = () => {
  const found = findChromium();
  if (found) return found;
  if (mayInstall) {
    console.log('Installing Chromium…');
    installSystemPackages('chromium');
    const installed = findChromium();
    if (installed) return installed;
  }
  console.error('The tests need Chromium. Install it, for example with: sudo apt-get install chromium');
  console.error('If it is installed but was not found, set the environment variable CHROMIUM to its path.');
  process.exit(1);
};

/** The system's packages, each with the program that it installs. */
const otherBrowsers = {
  'firefox-esr': '/usr/bin/firefox-esr',
  'webkit2gtk-driver': '/usr/bin/WebKitWebDriver',
  xvfb: '/usr/bin/Xvfb',
};
const missingBrowsers = () => Object.keys(otherBrowsers).filter((name) => !existsSync(otherBrowsers[name]));

/** Installs Firefox, and WebKit in place of Safari, if possible. Tests of a missing browser are skipped. */
export const installOtherBrowsers = () => {
  if (mayInstall && missingBrowsers().length) {
    console.log('Installing Firefox and WebKit…');
    installSystemPackages(...missingBrowsers());
  }
  const missing = missingBrowsers();
  if (missing.length)
    console.log(`Some tests in Firefox and WebKit are skipped. To run them, install: ${missing.join(', ')}`);
};

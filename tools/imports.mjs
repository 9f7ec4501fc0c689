// Checks the import rules of docs/architecture.md. Biome forbids "../", so an import always names its layer.
import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';

/** From the lowest to the highest: a layer imports only from itself and from the layers before it. */
const layers = ['api', 'domain', 'wire', 'services', 'components', 'appComponents', 'flows', 'app'];
/** From the lowest to the highest: a flow imports only from itself and from flows on lower levels. */
const flowLevels = [
  [
    'purchase',
    'catalog',
    'coupons',
    'badges',
    'videos',
    'sharing',
    'onboarding',
    'showGates',
    'shareplay',
    'lessons',
  ],
  ['pdp', 'camera', 'rovanta'],
  ['showcase', 'profiles', 'orders', 'seller-application', 'referralGifting'],
  ['discovery', 'golive', 'settings', 'community'],
  ['search', 'shop', 'ownPage'],
  ['main', 'common'],
];

/** Layers that the backend imports too, so they must not depend on React. */
const sharedLayers = ['api', 'domain', 'wire'];
/** May import the screens of flows on higher levels. */
const screenRegistry = 'src/flows/showcase/actionSheet/ShowCaseActionScreens.ts';
const testFiles = /\.test\.tsx?$|^backend\/hub\/(openClient\.ts$|contract\/)/;
const vendorPackages =
  /^(firebase($|\/)|agora-|react-native-agora|socket\.io-client|@(react-native-firebase|sentry|statsig|stripe|walletconnect)\/)/;
const uiPackages = /^(react($|\/|-dom|-native)|@react-(native|navigation)|@?expo($|[-/]))/;
const importedPaths = /\b(?:from |import |import\(\s*|require\(\s*)'([^']+)'/g;

/** Returns the layer of a path, and the folder in that layer. The backend counts as one layer. */
const locate = (path) => (path.startsWith('src/') ? path.split('/').slice(1) : ['backend']);
const levelOf = (flow) => flowLevels.findIndex((flows) => flows.includes(flow));

const packageFault = (layer, name) => {
  if (vendorPackages.test(name) && layer !== 'services')
    return 'only src/services may import the packages of outside services';
  if (uiPackages.test(name) && [...sharedLayers, 'backend'].includes(layer))
    return `${layer} must not depend on React, React Native or Expo`;
  if (/^tsx($|\/)/.test(name) && layer !== 'backend') return 'only the local backend may use tsx';
};

const pathFault = (file, target) => {
  const [[layer, flow], [toLayer, toFlow]] = [locate(file), locate(target)];
  if (layer === 'backend')
    return [...sharedLayers, layer].includes(toLayer)
      ? undefined
      : `the backend may import only from ${sharedLayers.join(', ')}`;
  if (toLayer === 'backend') return 'the local backend is never part of a release';
  const unknown = [layer, toLayer].find((name) => !layers.includes(name));
  if (unknown) return `the layer ${unknown} is missing from the list in tools/imports.mjs`;
  if (layers.indexOf(toLayer) > layers.indexOf(layer)) return `${toLayer} is a higher layer than ${layer}`;
  const flows = [layer === 'flows' && flow, toLayer === 'flows' && toFlow].filter(Boolean);
  const unlisted = flows.find((name) => levelOf(name) < 0);
  if (unlisted) return `the flow ${unlisted} has no level in tools/imports.mjs`;
  if (flows.length < 2 || flow === toFlow || (file === screenRegistry && target.endsWith('Screens'))) return;
  if (levelOf(toFlow) >= levelOf(flow)) return `${toFlow} is not on a lower level than ${flow}`;
};

const faultOf = (file, path) => {
  if (path.startsWith('.')) return pathFault(file, posix.join(posix.dirname(file), path));
  if (path.startsWith('@/')) return pathFault(file, `src/${path.slice(2)}`);
  if (path.startsWith('@backend/')) return pathFault(file, path.slice(1));
  return packageFault(locate(file)[0], path);
};

const files = ['src', 'backend']
  .flatMap((top) =>
    readdirSync(top, { recursive: true }).map((file) => `${top}/${file.replaceAll('\\', '/')}`),
  )
  .filter((file) => /\.tsx?$/.test(file) && !testFiles.test(file));
for (const file of files) {
  for (const [, path] of readFileSync(file, 'utf8').matchAll(importedPaths)) {
    const fault = faultOf(file, path);
    if (!fault) continue;
    console.error(`${file} imports '${path}': ${fault}.`);
    process.exitCode = 1;
  }
}

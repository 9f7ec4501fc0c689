// Checks the rules of docs/house.md: every import leads down. Biome forbids "../", so a path always names its room.
import { readdirSync, readFileSync } from 'node:fs';
import { posix } from 'node:path';

/** The lowest comes first: a room imports only from itself and from those before it. */
const rooms = ['api', 'domain', 'wire', 'services', 'components', 'appComponents', 'flows', 'app'];
/** The lowest comes first: a flow imports only from flows of a lower storey, except for `registry`. */
const storeys = [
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

const plainRooms = ['api', 'domain', 'wire'];
const registry = 'src/flows/showcase/actionSheet/ShowCaseActionScreens.ts';
const tests = /\.test\.tsx?$|^backend\/hub\/(openClient\.ts$|contract\/)/;
const vendors =
  /^(firebase($|\/)|agora-|react-native-agora|socket\.io-client|@(react-native-firebase|sentry|statsig|stripe|walletconnect)\/)/;
const screenPackages = /^(react($|\/|-dom|-native)|@react-(native|navigation)|@?expo($|[-/]))/;
const importedPaths = /\b(?:from |import |import\(\s*|require\(\s*)'([^']+)'/g;

/** The room of a path, and the folder in it. The backend counts as one room. */
const placeOf = (path) => (path.startsWith('src/') ? path.split('/').slice(1) : ['backend']);
const storeyOf = (flow) => storeys.findIndex((flows) => flows.includes(flow));

const packageFault = (room, name) => {
  if (vendors.test(name) && room !== 'services') return 'an outside service has one seam in src/services';
  if (screenPackages.test(name) && [...plainRooms, 'backend'].includes(room))
    return `${room} knows no screen`;
  if (/^tsx($|\/)/.test(name) && room !== 'backend') return 'the local backend is never in a release';
};

const houseFault = (file, target) => {
  const [[room, flow], [toRoom, toFlow]] = [placeOf(file), placeOf(target)];
  if (room === 'backend')
    return [...plainRooms, room].includes(toRoom)
      ? undefined
      : `the backend knows only ${plainRooms.join(', ')}`;
  if (toRoom === 'backend') return 'the local backend is never in a release';
  const strange = [room, toRoom].find((name) => !rooms.includes(name));
  if (strange) return `the room ${strange} is not listed in tools/imports.mjs`;
  if (rooms.indexOf(toRoom) > rooms.indexOf(room)) return `${toRoom} stands above ${room}`;
  const flows = [room === 'flows' && flow, toRoom === 'flows' && toFlow].filter(Boolean);
  const homeless = flows.find((name) => storeyOf(name) < 0);
  if (homeless) return `the flow ${homeless} has no storey in tools/imports.mjs`;
  if (flows.length < 2 || flow === toFlow || (file === registry && target.endsWith('Screens'))) return;
  if (storeyOf(toFlow) >= storeyOf(flow)) return `${toFlow} stands on no lower storey than ${flow}`;
};

const faultOf = (file, path) => {
  if (path.startsWith('.')) return houseFault(file, posix.join(posix.dirname(file), path));
  if (path.startsWith('@/')) return houseFault(file, `src/${path.slice(2)}`);
  if (path.startsWith('@backend/')) return houseFault(file, path.slice(1));
  return packageFault(placeOf(file)[0], path);
};

const files = ['src', 'backend']
  .flatMap((top) =>
    readdirSync(top, { recursive: true }).map((file) => `${top}/${file.replaceAll('\\', '/')}`),
  )
  .filter((file) => /\.tsx?$/.test(file) && !tests.test(file));
for (const file of files) {
  for (const [, path] of readFileSync(file, 'utf8').matchAll(importedPaths)) {
    const fault = faultOf(file, path);
    if (!fault) continue;
    console.error(`${file} imports '${path}': ${fault}.`);
    process.exitCode = 1;
  }
}

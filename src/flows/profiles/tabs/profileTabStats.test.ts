import { profileShowGridMetrics } from '@/flows/profiles/showGrid/profileShowGridMetrics';
import { fallbackTabStats, filledSellerTabs, type ProfileTabStats } from './profileTabStats';

const clips = { hasClips: true };
const reel = { hasStoreReel: true };
const replays = { hasLiveRecordings: true };
test.each<[string, ProfileTabStats, string, { hidden?: boolean; initialTab?: string }?]>([
  ['nothing', {}, ''],
  ['products alone', { hasStorefrontListings: true }, 'Main'],
  ['a reel alone', reel, 'Clips'],
  ['clips', clips, 'Feeds Clips'],
  ['replays', replays, 'Feeds Shows'],
  ['replays that it hides', replays, '', { hidden: true }],
  ['everything, as far as anybody knows', fallbackTabStats, 'Main Feeds Clips Shows'],
  ['products, opened for its clips', { hasStorefrontListings: true }, 'Main Clips', { initialTab: 'Clips' }],
  ['clips, opened for a tab of buyers', clips, 'Feeds Clips', { initialTab: 'Reviews' }],
])('a seller with %s', (_, stats, tabs, { hidden = false, initialTab } = {}) => {
  expect(filledSellerTabs(stats, { preferReplaysHiddenInApp: hidden, initialTab }).join(' ')).toBe(tabs);
});

test.each([
  [320, 3, 106],
  [495, 3, 164],
  [496, 4, 123],
  [935, 4, 233],
])('a page %i wide has %i columns of %i', (width, columns, cell) => {
  const { numberOfColumns, cellWidth } = profileShowGridMetrics(width, (units) => units);
  expect([numberOfColumns, cellWidth]).toEqual([columns, cell]);
});

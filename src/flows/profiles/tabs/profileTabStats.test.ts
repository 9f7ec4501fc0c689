import { profileShowGridMetrics } from '@/flows/profiles/showGrid/profileShowGridMetrics';
import { fallbackTabStats, filledSellerTabs, type ProfileTabStats } from './profileTabStats';

const clips = { hasClips: true };
const reel = { hasStoreReel: true };
const replays = { hasLiveRecordings: true };
test.each<[string, ProfileTabStats, string, { hidden?: boolean; initialTab?: string }?]>([
  ['nothing', {}, ''],
  ['only products', { hasStorefrontListings: true }, 'Main'],
  ['only a store reel', reel, 'Clips'],
  ['clips', clips, 'Feeds Clips'],
  ['replays', replays, 'Feeds Shows'],
  ['hidden replays', replays, '', { hidden: true }],
  ['unknown content', fallbackTabStats, 'Main Feeds Clips Shows'],
  [
    'products, opened at the clips tab',
    { hasStorefrontListings: true },
    'Main Clips',
    { initialTab: 'Clips' },
  ],
  ['clips, opened at a tab that only buyers have', clips, 'Feeds Clips', { initialTab: 'Reviews' }],
])(
  'the profile shows the right tabs for a seller with %s',
  (_, stats, tabs, { hidden = false, initialTab } = {}) => {
    expect(filledSellerTabs(stats, { preferReplaysHiddenInApp: hidden, initialTab }).join(' ')).toBe(tabs);
  },
);

test.each([
  [320, 3, 106],
  [495, 3, 164],
  [496, 4, 123],
  [935, 4, 233],
])('a page of width %i has %i columns of width %i', (width, columns, cell) => {
  const { numberOfColumns, cellWidth } = profileShowGridMetrics(width, (units) => units);
  expect([numberOfColumns, cellWidth]).toEqual([columns, cell]);
});

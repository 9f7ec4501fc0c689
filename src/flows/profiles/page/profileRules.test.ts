import { profileReferenceKey, profileReferenceOf } from '@/appComponents/profileReference/ProfileReference';
import type { ProfileRouteParams } from '@/components/navigation/routes';
import { readLinkedScreen } from './readLinkedScreen';
import { readProfileParams } from './readProfileParams';
import { storeStatsVisibility } from './storeStatsVisibility';

test.each([
  [{ sellerUrlCode: 'kiln', uid: 'ines' }, 'sellerUrlCode:kiln'],
  [{ username: '@ada', uid: 'x' }, 'username:ada'],
  [{ username: '@@ada' }, 'username:@ada'],
  [{ uid: 'ines' }, 'uid:ines'],
])('the route params %j identify the profile by %s', (address, key) => {
  expect(profileReferenceKey(profileReferenceOf(address))).toBe(key);
});

const config = (creator?: object) => (creator ? { profile_page: { creator } } : {});
test.each([
  { sold: 99, hours: 3, isCreator: false, creator: undefined, shown: [true, true] },
  {
    sold: 99,
    hours: 0,
    isCreator: false,
    creator: { stats_visible_min_sold_items: 50 },
    shown: [false, false],
  },
  { sold: 100, hours: 3, isCreator: true, creator: undefined, shown: [false, false] },
  {
    sold: 100,
    hours: 3,
    isCreator: true,
    creator: { hours_live_visible_min_hours: 3 },
    shown: [false, true],
  },
])(
  'a profile shows only statistics that reach the limits: $sold sold, $hours hours live, creator: $isCreator',
  ({ sold, hours, isCreator, creator, shown }) => {
    const stats = { productsSoldNumeric: sold, hoursViewedNumeric: hours };
    const { hideStoreStats, showHoursLiveStat } = storeStatsVisibility(stats, isCreator, config(creator));
    expect([hideStoreStats, showHoursLiveStat]).toEqual(shown);
  },
);

test('the tab in a link is recognised whether the link starts the app or arrives later', () => {
  const clips = { name: 'Clips', params: { embedded: '1' } };
  const home = { name: 'home', state: { index: 1, routes: [{ name: 'Main' }, clips] } };
  const expected = { tab: 'Clips', query: { embedded: '1' } };
  expect(readLinkedScreen({}, { routes: [home] })).toEqual(expected);
  const later = { screen: 'home', params: { screen: 'Clips', params: { embedded: '1' } } };
  expect(readLinkedScreen(later, undefined)).toEqual(expected);
  expect(readLinkedScreen({}, undefined)).toEqual({ tab: undefined, query: {} });
});

test('strings from a URL are never accepted as objects or callbacks', () => {
  const address = { initialTab: 'Clips', preview: 'x', sourceShow: 'y', onPageViewed: 'z', source: 'a' };
  expect(readProfileParams(address as unknown as ProfileRouteParams)).toEqual({ initialTab: 'Clips' });
});

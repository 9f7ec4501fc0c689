import type { InitialState } from '@react-navigation/native';
import { getDeepLinkUrlFromState } from '@/services/linking/getDeepLinkUrlFromState';
import { setIsCurrentUserSeller } from '@/services/linking/isCurrentUserSeller';
import { linkingConfig } from '@/services/linking/linkingConfig';
import { resolveStateFromPath } from './resolveStateFromPath';

let mockIsPhone = false;
jest.mock('@/components/layout/isMobileLayout', () => ({ isMobileLayout: () => mockIsPhone }));

/** "home + profile uid=u1 > home > Main + Clips": "+" separates the routes of a stack, ">" leads into a nested one. */
const outline = (state: InitialState | undefined): string | undefined =>
  state?.routes
    .map(({ name, params = {}, state: nested }) =>
      [name, ...Object.entries(params).map((entry) => entry.join('='))]
        .join(' ')
        .concat(nested ? ` > ${outline(nested)}` : ''),
    )
    .join(' + ');
const open = (path: string) => outline(resolveStateFromPath(path, linkingConfig));
const write = (state: InitialState, clean?: boolean) => getDeepLinkUrlFromState(state, linkingConfig, clean);

test.each([
  ['/', 'home > videoFeeds'],
  ['/discovery/toys', 'home > discovery categoryUrlCode=toys'],
  ['/discovery/category/c1', 'home + categoryDiscovery categoryId=c1'],
  ['/become-a-seller/', 'home + becomeASeller'],
  ['/login', 'home + onboarding'],
  ['/login?screen=_password&onCreated=x', 'home + onboarding screen= onCreated='],
  ['/schedule?screen=_reviewShow', 'home + scheduleShow screen='],
  ['/settings/orders/o1', 'home + settings > _main + ordersFlow > _orderList + orderDetail orderId=o1'],
  ['/orders/o1/review', 'home + ordersFlow > orderReview orderId=o1'],
  ['/@alice', 'home + userProfile username=alice > home > Main'],
  ['/%40alice/reviews', 'home + userProfile username=alice > home > Main + Reviews'],
  ['/@mia/shows', 'home + userProfile username=mia > home > Main + Shows'],
  ['/@mia/about', 'home + userProfile username=mia > home + about'],
  ['/profile/u1/clips?embedded=1', 'home + profile uid=u1 > home > Main + Clips embedded=1'],
  ['/alice', 'home + showcase urlCode=alice'],
  ['/u_abc?present=listing_1', 'home + showcase urlCode=u_abc present=listing_1'],
  ['/alice/clips', 'home + sellerProfile sellerUrlCode=alice > home > Main + Clips'],
  ['/review/r1', 'home + review id=r1'],
  ['/kesclip_v1/s1/c1?a=1#t=clip', 'home + kesclip_v1 sellerId=s1 clipId=c1 a=1'],
  ['products/s1/l1', 'home + storeListingDetail storeId=s1 listingId=l1'],
  // The punctuation after a link in a message can become a part of it.
  ['/alice.', 'home + showcase urlCode=alice'],
  ["/products/s1/l1');?c=1", 'home + storeListingDetail storeId=s1 listingId=l1 c=1'],
  ['/@al.),', 'home + userProfile username=al. > home > Main'],
  ['/@mia).', 'home + userProfile username=mia > home > Main'],
  // An encoded slash stays part of the id; a malformed escape opens nothing.
  ['/profile/a%2Fb', 'home + profile uid=a/b > home > Main'],
  ['/%', undefined],
  ['/profile/%E0%A4%A', undefined],
  ['/no/such/page', undefined],
])('%s opens %s', (path, pages) => expect(open(path)).toBe(pages));

test("a user's own page is a tab of the home page on phones, and a separate page on wide screens", () => {
  const opened = () => ['/storefront/orders', '/me/collection'].map(open);
  expect(opened()).toEqual(['home + storefront > orders', 'home + me > collections']);
  mockIsPhone = true;
  expect(opened()).toEqual(['home > user alias=storefront > orders', 'home > user alias=me > collections']);
});

const over = (...routes: InitialState['routes']): InitialState => ({
  index: routes.length,
  routes: [{ name: 'home' }, ...routes],
});
const userTab = (tab?: string, params?: object): InitialState => ({
  index: 0,
  routes: [
    {
      name: 'home',
      state: {
        index: 0,
        routes: [{ name: 'user', params, state: tab ? { index: 0, routes: [{ name: tab }] } : undefined }],
      },
    },
  ],
});
const listing = { storeId: 's1', listingId: 'l1', reel: true, utm_source: 'x' };

test.each([
  ['/@alice', over({ name: 'userProfile', params: { username: 'alice' } })],
  ['/products/s1/l1?utm_source=x', over({ name: 'storeListingDetail', params: listing })],
  ['/login', over({ name: 'onboarding', params: { onDone: () => {}, user: { id: 1 } } })],
  ['/abc?c=1', over({ name: 'showcase', params: { urlCode: 'abc', gatedShowPassword: 'secret', c: '1' } })],
  ['/abc?present=a%26b', over({ name: 'showcase', params: { urlCode: 'abc', present: 'a&b', c: null } })],
  ['/profile', over({ name: 'profile', params: { screen: 'home', params: { screen: 'Clips' } } })],
  ['/login', over({ name: 'onboarding' }, { name: '_auth', params: { screen: 'login' } })],
  ['/', { index: 0, routes: [{ name: '_auth' }] }],
  ['/debugPanel', over({ name: 'debugPanel', params: { email: 'ann@example.test', password: 'secret' } })],
  ['/storefront/orders', userTab('orders', { alias: 'storefront' })],
  ['/storefront?alias=storefront', userTab(undefined, { alias: 'storefront' })],
  ['/me', userTab('activities')],
  [
    '/settings',
    over({
      name: 'settings',
      params: { screen: 'followers', initial: false },
      state: { index: 0, routes: [{ name: '_main' }] },
    }),
  ],
])('the URL for the open pages is %s', (path, state) => expect(write(state)).toBe(path));

test("a seller's own tab has a /storefront URL", () => {
  setIsCurrentUserSeller(true);
  expect(write(userTab('orders'))).toBe('/storefront/orders');
});

test('URLs for analytics include pages that the address bar hides, but no secrets or callbacks', () => {
  const loop: Record<string, unknown> = { id: 7 };
  loop.self = loop;
  const flow = over({ name: '_chat', params: { with: loop, onDone: () => {} } });
  expect(write(flow, false)).toMatch(/^\/_chat\?with%5Bid%5D=7&with%5Bself%5D%5Bid%5D=7/);
  expect(write(over({ name: 'debugPanel', params: { token: 'secret' } }), false)).toBe('/debugPanel');
  const guest = { phoneNumber: '+12025550101', email: 'ann@example.test', type: 'new' };
  expect(write(over({ name: '_auth', params: guest }), false)).toBe('/_auth?type=new');
});

test('the web app starts on the home page and stores the linked page; later links open their page directly', async () => {
  // Some links have a slash too many.
  window.history.replaceState(null, '', `${location.origin}//debugPanel?type=signIn&password=secret`);
  const { getStateFromPath } = await import('./getStateFromPath');
  const { getInitialPath, getInitialState } = await import('@/services/linking/initialUrlState');
  const follow = (path: string) => outline(getStateFromPath(path, linkingConfig));
  expect(window.location.pathname + window.location.search).toBe('/debugPanel');

  expect(follow('/%')).toBeUndefined();
  expect(getInitialPath()).toBeUndefined();

  expect(follow('/debugPanel')).toBe('home > videoFeeds');
  expect(outline(getInitialState())).toBe('home + debugPanel type=signIn password=secret');
  expect(getInitialPath()).toBe('/debugPanel');
  expect(JSON.stringify(getInitialState()?.routes.map(({ path }) => path))).not.toContain('secret');

  expect(follow('/debugPanel')).toBe('home + debugPanel');
  expect(follow('/products/s1/l1')).toBe('storeListingDetail storeId=s1 listingId=l1');
  expect(getInitialPath()).toBe('/debugPanel');
});

import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
import { View } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowPermission } from '@/domain/enums/shows';
import type { Profile } from '@/domain/profile/Profile';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { services } from '@/services/registry/services';
import { myBlockedUsers$ } from './myBlockedUsers$';
import { showCaseRow$ } from './showCaseRow$';
import { useCommonAPI } from './useCommonAPI';
import { useIsUserBlocked } from './useIsUserBlocked';
import { useOpenUserProfile } from './useOpenUserProfile';
import { useUserProfileHandler } from './useUserProfileHandler';
import { addToWatchList, removeFromWatchList } from './watchList';

const mockOpened: unknown[] = [];
const mockNavigation = {
  push: (name: string, params: object) => mockOpened.push([name, params]),
  dispatch: ({ payload }: { payload: { name: string; params: object } }) =>
    mockOpened.push([payload.name, payload.params]),
};
jest.mock('@/components/navigation/useRootNavigation', () => ({ useRootNavigation: () => mockNavigation }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);
/** Runs `work`, then waits until all screens have received the changes. */
const after = (work: () => unknown) =>
  act(async () => {
    await work();
    await sleep(20);
  });
const signInAs = (uid: string) =>
  after(() => window.auth.signInWithCustomToken(hub.accounts.customToken(uid)));
const signOut = () => after(() => window.auth.signOut());

const { All, Follower, None } = ShowPermission;
const bo: Profile = { id: 'bo', userType: 'seller', urlCode: 'bos-shop', username: 'bo' };
const cy: Profile = { id: 'cy', username: 'cy' };
const kiln = (permission: ShowPermission, initialized = true): LiveStream => ({
  id: 'kiln',
  title: 'Kiln opening',
  background: 'kiln.webp',
  permission,
  primary: { userId: 'bo', profile: bo, status: { initialized, finished: false, aborted: false } },
  createdAt: window.Timestamp.now(),
});
const market: ShowEvent = {
  id: 'market',
  name: 'Market',
  urlCode: 'market',
  active: true,
  backgroundURL: 'market.webp',
  userGroupIds: [],
};
const preview: UpcomingShow = {
  id: 'preview',
  title: 'Preview',
  coverImage: 'preview.webp',
  userId: 'bo',
  user: bo,
  available: true,
  permission: All,
  startsAt: window.Timestamp.now(),
};
const store = { id: 'bo', name: 'Bo’s Shop', profile: bo };

beforeEach(() => {
  mockOpened.length = 0;
  documents.set('profiles/ann', { username: 'ann' });
  documents.set('profiles/bo', { ...bo });
  documents.delete('profiles/ann/followings/bo');
  documents.delete('liveStreams/kiln');
});
afterEach(signOut);

const bosPage = ['sellerProfile', { sellerUrlCode: 'bos-shop' }];
const onAir = ['showcase', { urlCode: 'live_show_kiln' }];
const bosRoom = ['showcase', { urlCode: 'u_bo' }];

test.each<[whom: string, user: Profile, stored: Record<string, object>, options: object, opens: unknown[]]>([
  ['a live seller opens the live show', bo, { 'liveStreams/kiln': kiln(All) }, {}, onAir],
  [
    'a live seller opens the profile if that is the target',
    bo,
    { 'liveStreams/kiln': kiln(All) },
    { target: 'profile' },
    bosPage,
  ],
  [
    'a seller whose show has not started opens the seller’s show case',
    bo,
    { 'liveStreams/kiln': kiln(All, false) },
    {},
    bosRoom,
  ],
  [
    'a seller in practice mode opens the seller’s show case',
    bo,
    { 'liveStreams/kiln': kiln(None) },
    {},
    bosRoom,
  ],
  [
    'a seller who is live for followers only opens the seller’s show case',
    bo,
    { 'liveStreams/kiln': kiln(Follower) },
    {},
    bosRoom,
  ],
  [
    'a followed seller who is live for followers only opens the live show',
    bo,
    { 'liveStreams/kiln': kiln(Follower) },
    { isFollowing: true },
    onAir,
  ],
  [
    'a former seller opens the user profile',
    bo,
    { 'profiles/bo': cy },
    {},
    ['userProfile', { username: 'cy' }],
  ],
  ['a buyer opens the user profile', cy, {}, {}, ['userProfile', { username: 'cy' }]],
  ['a buyer without a username opens the profile by id', { id: 'cy' }, {}, {}, ['profile', { uid: 'cy' }]],
])('a tap on %s', async (_whom, profile, stored, options, [type, address]) => {
  for (const [path, document] of Object.entries(stored)) documents.set(path, { ...document });
  const handle = jest.fn();
  const { result } = renderHook(() =>
    useUserProfileHandler({ profile, scene: 'search', ...options, handle }),
  );
  await act(result.current.onPress);
  const params = { title: undefined, scene: 'search', ...Object(address) };
  expect(handle.mock.calls).toEqual([[{ type, profile, params }]]);
});

test('a follower can open a followers-only show, and a profile can be opened by user id alone', async () => {
  documents.set('liveStreams/kiln', { ...kiln(Follower) });
  documents.set('profiles/ann/followings/bo', {});
  await signInAs('ann');
  const { result } = renderHook(
    () => [useOpenUserProfile({ target: 'show' }), useOpenUserProfile()] as const,
  );
  const [openShow, openPage] = result.current;
  await act(() => openShow({ uid: 'bo' }));
  await act(() => openPage({ uid: 'bo', scene: 'order' }));
  await act(() => openPage());
  expect(mockOpened).toEqual([onAir, ['sellerProfile', { sellerUrlCode: 'bos-shop', scene: 'order' }]]);
});

const live = CurrentShow.LiveShow.create(kiln(All));
const seller = CurrentShow.Seller.create(bo, store);
test.each<[CurrentShow, options: object | undefined, opens: unknown[], row: CurrentShow[]]>([
  [live, { c: 'link' }, ['showcase', { urlCode: 'live_show_kiln', c: 'link' }], [live, seller]],
  [CurrentShow.Event.create(market), undefined, ['discoveryEvent', { eventId: 'market' }], []],
  [
    CurrentShow.Event.create(market, { asCover: true }),
    undefined,
    ['showcase', { urlCode: 'show_event_market', showTicket: true }],
    [],
  ],
  [seller, undefined, bosPage, []],
  [seller, { reelOnly: true }, ['showcase', { urlCode: 'u_bo', reelOnly: true }], [live, seller]],
])(
  'a show in a list opens the right page and sets the shows to swipe between (%#)',
  async (show, options, opens, row) => {
    showCaseRow$.next([]);
    const { result } = renderHook(() => useCommonAPI().useOpenShow());
    await act(async () => result.current(show, [live, seller], options));
    expect([mockOpened, showCaseRow$.value]).toEqual([[opens], row]);
  },
);

/** What the screens know about the signed-in user's relation to a show, its seller and another user. */
const useKnowledge = () => {
  const api = useCommonAPI();
  return {
    isFollowing: api.useIsFollowing('bo'),
    isWatched: api.useIsInWatchList('preview'),
    amIBlocked: api.useAmIBlocked(live),
    isBlocked: useIsUserBlocked('cy'),
  };
};
const Page = ({ children }: PropsWithChildren) => (
  <View>
    <Suspense>{children}</Suspense>
  </View>
);
const nothing = { isFollowing: false, isWatched: false, amIBlocked: false, isBlocked: false };

test('follows, the watch list and blocks of the signed-in user update live, and are cleared at sign-out', async () => {
  documents.set('config/public_config', { moderation: { user_blocking: true } });
  documents.set('profiles/cy', { ...cy });
  const { result } = renderHook(useKnowledge, { wrapper: Page });
  await after(() => {});
  expect(result.current).toEqual(nothing);
  const blockLists: unknown[] = [];
  const following = myBlockedUsers$.subscribe((users) => blockLists.push(users));
  await signInAs('ann');
  expect(blockLists).toEqual([[]]);
  following.unsubscribe();
  await after(() => {
    documents.set('profiles/ann/followings/bo', {});
    documents.set('liveStreams/kiln/blocked/ann', {});
    return Promise.all([
      addToWatchList(preview),
      services.userService.userApiControllerAddUserToBlockList({ userId: 'ann', blockedUserId: 'cy' }),
    ]);
  });
  expect(result.current).toEqual({ isFollowing: true, isWatched: true, amIBlocked: true, isBlocked: true });
  expect(documents.get('privateProfiles/ann/watchLists/preview')).toMatchObject({
    createdAt: expect.any(window.Timestamp),
    upcomingShow: { title: 'Preview' },
  });
  await after(() => documents.set('config/public_config', {}));
  expect(result.current.isBlocked).toBe(false);
  await after(() => removeFromWatchList(preview));
  expect(result.current.isWatched).toBe(false);
  await signOut();
  expect(result.current).toEqual(nothing);
});

test.each<[CurrentShow | undefined, source: unknown]>([
  [live, { type: 'LIVE_STREAM', liveStreamId: 'kiln' }],
  [CurrentShow.UpcomingShow.create(preview), { type: 'UPCOMING_SHOW', upcomingShowId: 'preview' }],
  [seller, null],
  [undefined, null],
])('a follow stores the show in which it was made, if any (%#)', async (show, source) => {
  const wrapper = ({ children }: PropsWithChildren) => (
    <ServiceFactoryProvider>
      {show ? <CurrentShowProvider show={show}>{children}</CurrentShowProvider> : children}
    </ServiceFactoryProvider>
  );
  const { result } = renderHook(() => useCommonAPI().useFollowFn(), { wrapper });
  await result.current(bo);
  await signInAs('ann');
  await result.current({ id: 'ann' });
  expect(documents.list('profiles/ann/followings')).toEqual([]);
  await result.current(bo);
  expect(documents.get('profiles/ann/followings/bo')).toMatchObject({ source });
});

import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { firstValueFrom, of, skip } from 'rxjs';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { showInfo } from '@/domain/show/showInfo';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { nextShowFinder } from './nextShowFinder';
import { allLiveShowICanSee, getLiveShows } from './visibleShows/liveShows';
import { filterUpcomingShowWithExistingLiveStreamId, joinShows } from './visibleShows/showFilters';

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));

const onAir = (userId: string, fields: object = {}) => ({
  permission: 'all',
  primary: { userId, status: { initialized: true, aborted: false, finished: false, available: true } },
  ...fields,
});
const shows = {
  bazaar: onAir('hana', { eventId: 'market', visibilityOfEventShowOnDiscovery: true }),
  cafe: onAir('hana'),
  club: onAir('bo', { userGroupIds: ['club'] }),
  everybody: onAir('bo', { userGroupIds: ['GENERAL_USER_GROUP_ID'] }),
  friends: onAir('hana', { permission: 'follower' }),
  nobody: onAir('hana', { userGroupIds: [] }),
  stall: onAir('hana', { eventId: 'market', userGroupIds: ['club'] }),
};
const idOf = (show: CurrentShow | undefined) => show && showInfo(show).identifier;
const visible = async (eventId?: string) => (await firstValueFrom(allLiveShowICanSee(eventId))).map(idOf);
const offered = async () => (await firstValueFrom(getLiveShows().pipe(skip(1)))).map(idOf);
const next = async (...after: Parameters<typeof nextShowFinder>) =>
  idOf(await firstValueFrom(nextShowFinder(...after)));

beforeAll(() => {
  // The viewer counts are polled for as long as the app runs: real timers would go on after the tests.
  jest.useFakeTimers({ advanceTimers: true });
  for (const [id, show] of Object.entries(shows)) documents.set(`liveStreams/${id}`, show);
  documents.set('publicLiveStreamStates/everybody', { isLive: true, activeViewer: 9 });
  documents.set('publicLiveStreamStates/cafe', { isLive: true, uniqViewer: 5 });
  documents.set('readonlyProfiles/ann', { userGroupIds: ['club'] });
  documents.set('profiles/ann/followings/hana', {});
});
afterAll(() => jest.useRealTimers());

test('visitors see the public shows sorted by viewers, and all shows of an event', async () => {
  expect(await visible()).toEqual(['bazaar', 'cafe', 'everybody']);
  expect(await offered()).toEqual(['everybody', 'cafe', 'bazaar']);
  expect(await visible('market')).toEqual(['bazaar', 'stall']);
});

test('the next show is another one of the event, or else any public show with its camera on', async () => {
  expect(await next('stall', 'market')).toBe('bazaar');
  expect(await next('bazaar')).toBe('cafe');
  documents.set('liveStreams/zoo', onAir('bo', { eventId: 'fair' }));
  expect(await next('zoo', 'fair')).toBe('cafe');
  documents.delete('liveStreams/zoo');
  documents.update('liveStreams/cafe', { 'primary.status.available': false });
  await sleep(20);
  expect(await next('bazaar')).toBeUndefined();
});

test('group members also see their groups’ shows, and followers those of the sellers they follow', async () => {
  await window.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
  expect(await visible()).toEqual(['bazaar', 'cafe', 'club', 'stall', 'friends']);
  expect(await offered()).toEqual(['cafe', 'bazaar', 'club', 'stall', 'friends']);
});

test('the next show is never the user’s own', async () => {
  await window.auth.signInWithCustomToken(hub.accounts.customToken('hana'));
  documents.set('liveStreams/workshop', onAir('bo', { eventId: 'market' }));
  expect(await next('stall', 'market')).toBe('workshop');
  documents.delete('liveStreams/workshop');
});

test('merged lists contain each show once, and a live show replaces its announcement', async () => {
  const live = (id: string) => CurrentShow.LiveShow.create({ id } as LiveStream);
  const announced = (id: string, liveStreamId?: string) =>
    CurrentShow.UpcomingShow.create({ id, liveStreamId } as UpcomingShow);
  const joined = joinShows([live('a'), live('b')], [live('b'), announced('c', 'a'), announced('d', 'gone')]);
  expect(joined.map(idOf)).toEqual(['a', 'b', 'c', 'd']);
  const listed = await firstValueFrom(of(joined).pipe(filterUpcomingShowWithExistingLiveStreamId));
  expect(listed.map(idOf)).toEqual(['a', 'b', 'd']);
});

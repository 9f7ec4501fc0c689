import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { BehaviorSubject } from 'rxjs';
import type { ShowEvent } from '@/domain/show/ShowEvent';
import { sleep } from '@/services/async/sleep';
import { cloud, provideCloud, type Query } from '@/services/cloud';
import {
  followerLiveShowQuery,
  publicLiveShowQuery,
  publicUpcomingShowQuery,
  storeWithPasscodeQuery,
  userLiveStreamsQuery,
  userUpcomingShowQuery,
} from './discoveryQueries';
import { isEventLive$ } from './isEventLive$';

const hub = createHub();
provideCloud(openClient(hub));
const idsOf = async (query: Query<unknown>) => (await query.get()).docs.map(({ id }) => id);

const HOUR = 3_600_000;
const NOON = new Date(2026, 4, 4, 12).getTime();
const at = (offset: number) => cloud.Timestamp.fromMillis(NOON + offset);

const stream = (permission: string, status: object = {}, eventId?: string) => ({
  permission,
  eventId,
  primary: { userId: 'ann', status: { initialized: true, aborted: false, finished: false, ...status } },
});
const upcoming = (startsAt: number, fields: object = {}) => ({
  userId: 'ann',
  available: true,
  permission: 'all',
  startsAt: at(startsAt),
  ...fields,
});

beforeAll(() => {
  const documents = {
    'liveStreams/open': stream('all'),
    'liveStreams/market': stream('all', {}, 'market'),
    'liveStreams/friends': stream('follower'),
    'liveStreams/practice': stream('no-one'),
    'liveStreams/warming-up': stream('all', { initialized: false }),
    'liveStreams/over': stream('all', { finished: true }),
    'upcomingShows/yesterday': upcoming(-20 * HOUR),
    'upcomingShows/morning': upcoming(-2 * HOUR),
    'upcomingShows/tomorrow': upcoming(20 * HOUR),
    'upcomingShows/tonight': upcoming(8 * HOUR, { eventId: 'market' }),
    'upcomingShows/for-friends': upcoming(9 * HOUR, { permission: 'follower' }),
    'upcomingShows/cancelled': upcoming(9 * HOUR, { available: false }),
    'stores/ann': { sellerPasscode: 'ANNS-CODE' },
  };
  for (const [path, fields] of Object.entries(documents)) hub.documents.set(path, fields);
  jest.useFakeTimers({ now: NOON, doNotFake: ['setTimeout', 'setImmediate', 'queueMicrotask'] });
});
afterAll(() => jest.useRealTimers());

test.each<[string, () => Query<unknown>, string[]]>([
  ['the live shows that everybody may watch', () => publicLiveShowQuery(), ['market', 'open']],
  ['one live show of an event', () => publicLiveShowQuery('market', 1), ['market']],
  ['the live shows for followers', () => followerLiveShowQuery(), ['friends']],
  [
    'all running shows of a seller',
    () => userLiveStreamsQuery('ann'),
    ['friends', 'market', 'open', 'practice', 'warming-up'],
  ],
  ['the upcoming shows, the next one first', () => publicUpcomingShowQuery(), ['tonight', 'tomorrow']],
  ['the upcoming shows of an event', () => publicUpcomingShowQuery('market'), ['tonight']],
  [
    "a seller's upcoming shows from now on",
    () => userUpcomingShowQuery('ann', true),
    ['tonight', 'for-friends', 'tomorrow'],
  ],
  [
    "a seller's upcoming shows, with the one of this morning",
    () => userUpcomingShowQuery('ann'),
    ['morning', 'tonight', 'for-friends', 'tomorrow'],
  ],
  ['a store by its passcode in upper or lower case', () => storeWithPasscodeQuery('anns-Code'), ['ann']],
])('finds %s', async (_, query, ids) => {
  expect(await idsOf(query())).toEqual(ids);
});

test('an event is live during its scheduled time while one of its shows is live', async () => {
  const event = (endsAt: number) =>
    ({ id: 'market', startedAfter: at(-HOUR), endedBefore: at(endsAt) }) as ShowEvent;
  const event$ = new BehaviorSubject(event(HOUR));
  const heard: boolean[] = [];
  const watching = isEventLive$('market', event$).subscribe((isLive) => heard.push(isLive));
  const tick = async () => {
    await sleep(20);
    jest.advanceTimersByTime(1000);
  };
  await sleep(20);
  expect(heard).toEqual([]);
  await tick();
  await tick();
  hub.documents.update('liveStreams/market', { 'primary.status.finished': true });
  await tick();
  hub.documents.update('liveStreams/market', { 'primary.status.finished': false });
  await tick();
  event$.next(event(-1));
  await tick();
  expect(heard).toEqual([true, false, true, false]);
  watching.unsubscribe();
});

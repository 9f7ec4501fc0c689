import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { readWishlistLink, wishlistLink } from '@/domain/shareplay/groupWishlist';
import { SharePlayExtraInfo } from '@/domain/shareplay/SharePlayExtraInfo';
import type { SharePlayViewing } from '@/domain/shareplay/SharePlaySession';
import { aggregate } from '@/domain/shareplay/watching';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { showInfo } from '@/domain/show/showInfo';
import { cloud, provideCloud } from '@/services/cloud';
import { Timestamp } from '@/wire/values';
import { joinSession, leaveSession, sharePlayViewed, startSession } from './membership';
import { newWavingRequest } from './sessionStreams';

const hub = createHub();
const { documents } = hub;
provideCloud(openClient(hub));
for (const uid of ['ada', 'ben', 'cat']) documents.set(`profiles/${uid}`, { firstName: uid });

const as = (uid: string) => cloud.auth.signInWithCustomToken(hub.accounts.customToken(uid));
const soon = () => new Promise((resolve) => setTimeout(resolve, 10));
const membersOf = (sessionId: string) => documents.get(`shareplaySessions/${sessionId}`)?.userIds;
const entriesOf = (sessionId: string) => documents.list(`shareplaySessions/${sessionId}/viewing`);
const live = (id: string) => CurrentShow.LiveShow.create({ id } as LiveStream);

test('a user who joins a session leaves the previous one, and is listed only once', async () => {
  await as('ada');
  const { sessionId: adas } = await startSession();
  await as('ben');
  const { sessionId: bens } = await startSession();
  await joinSession(adas);
  await joinSession(adas);
  expect([membersOf(adas), membersOf(bens), entriesOf(bens)]).toEqual([['ada', 'ben'], [], []]);
  await leaveSession(adas);
  expect([membersOf(adas), entriesOf(adas).map(({ id }) => id)]).toEqual([['ada'], ['ada']]);
  await expect(joinSession('gone')).rejects.toThrow('This session does not exist.');
});

test('members are grouped by the live show that they watch, and watching a replay changes nothing', async () => {
  await as('ada');
  const { sessionId } = await startSession();
  for (const [uid, show] of [
    ['cat', 'kiln'],
    ['ben', 'denim'],
    ['ada', 'kiln'],
  ] as const) {
    await as(uid);
    await joinSession(sessionId);
    await sharePlayViewed(live(show), { id: uid } as never, sessionId);
    await sharePlayViewed({ ...live('old'), type: 'replay' }, { id: uid } as never, sessionId);
  }
  const groups = aggregate(entriesOf(sessionId).map(({ data }) => data as unknown as SharePlayViewing));
  expect(groups.map(({ show, users }) => [showInfo(show).identifier, ...users.map(({ id }) => id)])).toEqual([
    ['kiln', 'ada', 'cat'],
    ['denim', 'ben'],
  ]);
});

test('a member receives only new waves, and only those of other members', async () => {
  await as('ada');
  const { sessionId, creator } = await startSession();
  const wave = (userId: string, offset: number) =>
    documents.set(`shareplaySessions/${sessionId}/viewing/${userId}`, {
      userId,
      waiving: true,
      updatedAt: Timestamp.fromMillis(Date.now() + offset),
    });
  wave('ben', -1000);
  const wavers: string[] = [];
  const waves = newWavingRequest(sessionId).subscribe(({ userId }) => wavers.push(userId));
  await sharePlayViewed(live('kiln'), creator, sessionId, true);
  wave('cat', 1000);
  await soon();
  waves.unsubscribe();
  expect(wavers).toEqual(['cat']);
});

test.each([
  [wishlistLink('live_show_1', 'mug'), { urlCode: 'live_show_1', present: 'listing_mug' }],
  ['/settings', undefined],
  ['/orders/1?present=listing_mug', undefined],
  ['//evil.example?present=listing_mug', undefined],
  ['/live_show_1?present=listing_mug&fromAdmin=true', undefined],
  ['/live_show_1?present=coupon_1', undefined],
])('the wishlist link %s is read as %j', (link, target) => {
  expect(readWishlistLink(link)).toEqual(target);
});

test.each(['{', 'null', '{"join":""}', '{"join":"a/viewing/b"}', '{"join":7}'])(
  'the invalid extra info %s is refused',
  (text) => {
    expect(() => SharePlayExtraInfo.read(text)).toThrow();
  },
);

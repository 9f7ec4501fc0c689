import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { firstValueFrom } from 'rxjs';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { showInfo } from '@/domain/show/showInfo';
import { provideCloud } from '@/services/cloud';
import { Timestamp } from '@/wire/values';
import { fromShow$ } from './fromShowRef$';
import { fromUrlCode$ } from './fromUrlCode$';

const MINUTE = 60_000;
const hub = createHub();
const { documents } = hub;
provideCloud(openClient(hub));

const openStore = (id: string) => {
  documents.set(`profiles/${id}`, { urlCode: id, storeFrontName: id });
  documents.set(`stores/${id}`, { name: id });
};
const announce = (id: string, userId: string, more: object = {}) =>
  documents.set(`upcomingShows/${id}`, {
    userId,
    available: true,
    permission: 'all',
    startsAt: Timestamp.fromMillis(Date.now() + 5 * MINUTE),
    ...more,
  });
const goLive = (id: string, userId: string, permission = 'all', initialized = true) =>
  documents.set(`liveStreams/${id}`, {
    permission,
    primary: { userId, status: { initialized, finished: false, aborted: false } },
  });

/** Subscribes to a URL code, as an open page does; `page.now` is the current show. */
const open = (code: string) => {
  const page: { now?: string } = {};
  const subscription = fromUrlCode$(code).subscribe((show) => {
    page.now = `${show.type} ${showInfo(show).identifier}`;
  });
  return { page, close: () => subscription.unsubscribe() };
};

beforeEach(() => void jest.useFakeTimers({ advanceTimers: true }));
afterEach(() => void jest.useRealTimers());
const settle = () => jest.advanceTimersByTimeAsync(1);

test("a seller's URL shows the announced show, then the live show, and the seller again once both are over", async () => {
  openStore('ines');
  const { page, close } = open('Ines');
  await settle();
  expect(page.now).toBe('seller ines');

  announce('practice', 'ines', { permission: 'no-one' });
  goLive('rehearsal', 'ines', 'no-one');
  await settle();
  expect(page.now).toBe('seller ines');
  documents.delete('upcomingShows/practice');
  documents.delete('liveStreams/rehearsal');

  announce('kiln', 'ines');
  await settle();
  expect(page.now).toBe('upcomingShow kiln');
  goLive('green-room-left-behind', 'ines', 'all', false);
  goLive('kiln-live', 'ines');
  await settle();
  expect(page.now).toBe('liveShow kiln-live');
  documents.update('liveStreams/kiln-live', { 'primary.status.finished': true });
  await settle();
  expect(page.now).toBe('upcomingShow kiln');

  await jest.advanceTimersByTimeAsync(19 * MINUTE);
  expect(page.now).toBe('upcomingShow kiln');
  await jest.advanceTimersByTimeAsync(6 * MINUTE);
  expect(page.now).toBe('seller ines');
  close();
});

test('the URL code of an announced show opens its live show once it has one, even if that is missing', async () => {
  openStore('dante');
  announce('drop', 'dante');
  const { page, close } = open(SpecialUrlCode.upcomingShow('drop'));
  await settle();
  expect(page.now).toBe('upcomingShow drop');
  documents.update('upcomingShows/drop', { liveStreamId: 'drop-live' });
  await settle();
  expect(page.now).toBe('liveShow drop-live');
  expect(showInfo(await firstValueFrom(fromUrlCode$(SpecialUrlCode.upcomingShow('drop')))).exists).toBe(
    false,
  );
  close();
});

test('an event takes precedence over a seller with the same URL code, but its code is case-sensitive', async () => {
  openStore('market');
  documents.set('showEvents/spring', { urlCode: 'market', name: 'Market' });
  await expect(firstValueFrom(fromUrlCode$('market'))).resolves.toMatchObject({ type: 'event' });
  await expect(firstValueFrom(fromUrlCode$('Market'))).resolves.toMatchObject({ type: 'seller' });
});

test("the URL of a seller's reel still opens the reel while the seller is live", async () => {
  openStore('theo');
  goLive('packs', 'theo');
  for (const code of ['theo', SpecialUrlCode.profile('theo')]) {
    await expect(firstValueFrom(fromUrlCode$(code))).resolves.toMatchObject({ type: 'liveShow' });
    const reel = await firstValueFrom(fromUrlCode$(SpecialUrlCode.urlCodeWithReelOnly(code)));
    expect(reel).toMatchObject({ type: 'seller', reelOnly: true });
    expect(await firstValueFrom(fromShow$(reel))).not.toHaveProperty('reelOnly');
  }
});

test('an unused URL code causes an error, and opens a seller once one uses it', async () => {
  await expect(firstValueFrom(fromUrlCode$('later'))).rejects.toMatchObject({
    name: 'CODE_NOT_EXIST',
    message: "later doesn't not exist on our record",
  });
  openStore('later');
  await settle();
  await expect(firstValueFrom(fromUrlCode$('later'))).resolves.toMatchObject({ type: 'seller' });
});

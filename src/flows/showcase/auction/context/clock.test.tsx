import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { type CurrentAuction, currentAuction$ } from './auctionQueries';

const mockAsk = jest.fn();
jest.mock('@/services/registry/services', () => ({
  services: { commonService: { commonsApiControllerGetServerTimestamp: () => mockAsk() } },
}));

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));

test('an auction waits only a few seconds for the server’s time, and a late response still corrects the clock', async () => {
  jest.useFakeTimers();
  documents.set('liveStreams/show', { primary: { userId: 'host' } });
  let current: CurrentAuction = {};
  const following = currentAuction$('show').subscribe((next) => {
    current = next;
  });
  /** The auction's name, and how far the server's clock seems to be ahead of the device's. In seconds. */
  const seen = () => {
    const { serverTimestamp = 0, clientTimestamp = 0 } = current.timerSettings ?? {};
    return [current.auction?.id, Math.round((serverTimestamp - clientTimestamp) / 1000)];
  };
  /** The server's clock is really 2 minutes behind. The request takes `there` seconds, the response `back` seconds. */
  const start = async (id: string, there: number, back: number, wait = 5) => {
    mockAsk.mockImplementationOnce(async () => {
      await sleep(there * 1000);
      const timestamp = Date.now() - 120_000;
      await sleep(back * 1000);
      return { timestamp };
    });
    const createdAt = window.Timestamp.now();
    const timer = { durationSeconds: 10, countdownSeconds: 5, startAt: createdAt };
    const auction = { status: LiveStreamAuctionStatus.Ongoing, timer, createdAt };
    documents.set(`liveStreams/show/auctions/${id}`, auction);
    await jest.advanceTimersByTimeAsync(wait * 1000);
    return seen();
  };
  expect(await start('mug', 6, 0)).toEqual(['mug', 0]);
  await jest.advanceTimersByTimeAsync(5000);
  expect(seen()).toEqual(['mug', -120]);
  expect(await start('vase', 0, 0)).toEqual(['vase', -120]);
  // A late response contains an old time, and must not set the countdown back.
  expect(await start('bowl', 0, 9)).toEqual(['bowl', -120]);
  await jest.advanceTimersByTimeAsync(5000);
  expect(seen()).toEqual(['bowl', -120]);
  // Once the clock is known, nothing waits for it, although it is requested again with each change of an auction.
  expect(await start('cup', 9, 0, 0.1)).toEqual(['cup', -120]);
  following.unsubscribe();
  jest.useRealTimers();
});

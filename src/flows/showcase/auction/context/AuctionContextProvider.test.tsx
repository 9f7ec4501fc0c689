import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
import { Alert } from 'react-native';
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { useAuctionBidding } from './AuctionBiddingContext';
import { AuctionBiddingContextProvider } from './AuctionBiddingContextProvider';
import { useAuctionContext } from './AuctionContext';
import { AuctionContextProvider } from './AuctionContextProvider';

const hub = createHub();
const { documents } = hub;
routeFetchToHub(hub);
const window = provideCloud(openClient(hub));
const path = 'liveStreams/show/auctions/mug';
const show = CurrentShow.LiveShow.create({ id: 'show', primary: { userId: 'host' } } as LiveStream);
const Room = ({ children }: PropsWithChildren) => (
  <CurrentShowProvider show={show}>
    <AuctionContextProvider>{children}</AuctionContextProvider>
  </CurrentShowProvider>
);

const Bidding = ({ children }: PropsWithChildren) => (
  <ServiceFactoryProvider>
    <Room>
      <Suspense>
        <AuctionBiddingContextProvider>{children}</AuctionBiddingContextProvider>
      </Suspense>
    </Room>
  </ServiceFactoryProvider>
);

beforeAll(async () => {
  hub.accounts.put({ uid: 'ann' });
  documents.set('liveStreams/show', { primary: { userId: 'host' } });
  await window.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
});

afterEach(() => {
  jest.restoreAllMocks();
  for (const { id } of documents.list(`${path}/bids`)) documents.delete(`${path}/bids/${id}`);
});

const offer = (auction: string, startingPrice: number) =>
  documents.set(auction, {
    status: LiveStreamAuctionStatus.Ongoing,
    startingPrice,
    createdAt: window.Timestamp.now(),
  });
const rivalBids = (bidPrice: number) =>
  act(async () => {
    const bid = { isValid: true, isUserBlocked: false, createdAt: window.Timestamp.now(), userId: 'bo' };
    documents.set(`${path}/bids/${bidPrice}`, { ...bid, bidPrice });
    await sleep(200);
  });
const hostRemoves = (bidPrice: number) =>
  act(async () => {
    const [bid] = documents.list(`${path}/bids`, { where: [['bidPrice', '==', bidPrice]] });
    documents.update(`${path}/bids/${bid?.id}`, { isValid: false });
    await sleep(200);
  });

test('a bid is pending until it appears in the auction, and then its bidder leads', async () => {
  offer(path, 20);
  const { result } = renderHook(useAuctionBidding, { wrapper: Bidding });
  const seen = () => [result.current?.isBidding, result.current?.availableForBidding];
  await act(() => sleep(200));
  window.transport.cut();
  await act(async () => {
    result.current?.placeBidAsync(21);
    await sleep(200);
  });
  expect(documents.list(`${path}/bids`)).toHaveLength(1);
  expect(seen()).toEqual([true, true]);
  window.transport.mend();
  await act(() => sleep(200));
  expect(seen()).toEqual([false, false]);
});

test('when the host removes the top bid, the suggested price returns to the lowest possible bid', async () => {
  offer(path, 20);
  const { result } = renderHook(useAuctionBidding, { wrapper: Bidding });
  const compose = (price: number) => act(() => result.current?.setBidPrice(price));
  await act(() => sleep(200));
  await compose(23);
  await rivalBids(22);
  expect(result.current?.bidPrice).toBe(23);
  await hostRemoves(22);
  expect(result.current?.bidPrice).toBe(21);

  // The same with a custom increment, which keeps a price while others bid below it.
  act(() => result.current?.setCustomIncrement(5));
  await compose(500);
  await rivalBids(30);
  expect(result.current?.bidPrice).toBe(500);
  await act(() => result.current?.placeBidAsync(500));
  expect(result.current?.currentPrice).toBe(500);
  await hostRemoves(500);
  expect(result.current?.bidPrice).toBe(32);
  await compose(40);
  act(() => result.current?.setCustomIncrement(undefined));
  expect(result.current?.bidPrice).toBe(32);
});

test('a bid stops waiting for its response once it leads, is outbid, or its auction is over', async () => {
  offer(path, 20);
  const { fetch } = globalThis;
  const leaving: (() => void)[] = [];
  const answered: ((line: 'good' | 'lost') => void)[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    if (!String(url).endsWith(':bid')) return fetch(url, init);
    await new Promise<void>((leave) => leaving.push(leave));
    const answer = await fetch(url, init);
    const line = await new Promise((arrive) => answered.push(arrive));
    if (line === 'lost') throw new TypeError('Network request failed');
    return answer;
  });
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const { result } = renderHook(useAuctionBidding, { wrapper: Bidding });
  await act(() => sleep(200));
  const ended: number[] = [];
  const bid = (price: number) =>
    act(async () => {
      result.current?.placeBidAsync(price).then(() => ended.push(price));
      await sleep(0);
    });
  const soon = (what?: () => void) =>
    act(async () => {
      what?.();
      await sleep(200);
    });
  const seen = () => [result.current?.isBidding, result.current?.availableForBidding, ...ended];

  await bid(25);
  await rivalBids(24);
  expect(seen()).toEqual([true, true]);
  await rivalBids(25);
  expect(seen()).toEqual([false, true, 25]);
  await bid(28);
  await soon(leaving.shift());
  await soon(() => answered.shift()?.('good'));
  // The refusal is shown, and ends only its own bid.
  expect(alert.mock.calls.map(([text]) => text)).toEqual(['Bid must be higher than $25.00']);
  expect(seen()).toEqual([true, true, 25]);

  await soon(leaving.shift());
  expect(seen()).toEqual([false, false, 25, 28]);
  await rivalBids(30);
  expect(seen()).toEqual([false, true, 25, 28]);
  // The bid was placed although the response was lost: no alert.
  await soon(() => answered.shift()?.('lost'));

  await bid(32);
  await soon(() => {
    documents.update(path, { status: LiveStreamAuctionStatus.Closed });
    offer('liveStreams/show/auctions/cup', 5);
  });
  expect(seen()).toEqual([false, true, 25, 28, 32]);
  await soon(leaving.shift());
  await soon(() => answered.shift()?.('good'));
  expect(alert).toHaveBeenCalledTimes(1);
});

const { now } = Date;
let slept = 0;
/** The device sleeps for `time` seconds: the clock moves on, but not the countdown's animation. */
const nap = async (time: number, meanwhile?: () => void) => {
  window.transport.cut();
  slept += time * 1000;
  meanwhile?.();
  window.transport.mend();
  await act(() => sleep(200));
};

test('a timed auction shows the right time left after the device has slept, even if it was extended', async () => {
  jest.spyOn(Date, 'now').mockImplementation(() => now() + slept);
  const timer = { durationSeconds: 60, countdownSeconds: 15, startAt: window.Timestamp.now() };
  documents.set(path, { status: LiveStreamAuctionStatus.Ongoing, timer, createdAt: timer.startAt });
  const { result } = renderHook(useAuctionContext, {
    // The countdown must also run with reduced motion.
    wrapper: ({ children }: PropsWithChildren) => (
      <>
        <ReducedMotionConfig mode={ReduceMotion.Always} />
        <Room>{children}</Room>
      </>
    ),
  });
  const seen = () => {
    const { countdownTimeInSeconds, expired$ } = result.current ?? {};
    return [Math.round((countdownTimeInSeconds?.value ?? 0) / 5) * 5, expired$?.value];
  };
  await act(() => sleep(200));
  expect(seen()).toEqual([60, false]);
  // Right after a reconnect, a request may get no response.
  jest.spyOn(globalThis, 'fetch').mockReturnValue(new Promise(() => {}));
  await nap(30);
  expect(seen()).toEqual([30, false]);
  await nap(25, () => {
    const bid = { isValid: true, isUserBlocked: false, createdAt: window.Timestamp.now(), bidPrice: 20 };
    documents.set(`${path}/bids/late`, bid);
  });
  expect(seen()).toEqual([15, false]);
  await nap(20);
  expect(seen()).toEqual([0, true]);
});

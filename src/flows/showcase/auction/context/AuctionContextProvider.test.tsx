import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { answerFetch } from '@backend/rest/answerFetch';
import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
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
answerFetch(hub);
const window = provideCloud(openClient(hub));
const path = 'liveStreams/show/auctions/mug';
const show = CurrentShow.LiveShow.create({ id: 'show', primary: { userId: 'host' } } as LiveStream);
const Room = ({ children }: PropsWithChildren) => (
  <CurrentShowProvider show={show}>
    <AuctionContextProvider>{children}</AuctionContextProvider>
  </CurrentShowProvider>
);

test('a bidder is busy until the bid shows, and then leads', async () => {
  hub.accounts.put({ uid: 'ann' });
  documents.set('liveStreams/show', { primary: { userId: 'host' } });
  documents.set(path, {
    status: LiveStreamAuctionStatus.Ongoing,
    startingPrice: 20,
    createdAt: window.Timestamp.now(),
  });
  await window.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
  const { result } = renderHook(useAuctionBidding, {
    wrapper: ({ children }: PropsWithChildren) => (
      <ServiceFactoryProvider>
        <Room>
          <Suspense>
            <AuctionBiddingContextProvider>{children}</AuctionBiddingContextProvider>
          </Suspense>
        </Room>
      </ServiceFactoryProvider>
    ),
  });
  const seen = () => [result.current?.isBidding, result.current?.availableForBidding];
  await act(() => sleep(200));
  window.link.cut();
  await act(async () => {
    result.current?.placeBidAsync(21);
    await sleep(200);
  });
  expect(documents.list(`${path}/bids`)).toHaveLength(1);
  expect(seen()).toEqual([true, true]);
  window.link.mend();
  await act(() => sleep(200));
  expect(seen()).toEqual([false, false]);
});

const { now } = Date;
let slept = 0;
/** In seconds. Time passes, but not for the countdown's motion. */
const nap = async (time: number, meanwhile?: () => void) => {
  window.link.cut();
  slept += time * 1000;
  meanwhile?.();
  window.link.mend();
  await act(() => sleep(200));
};

test('a timed auction shows the time that is left after each nap of the device, also if it was extended', async () => {
  jest.spyOn(Date, 'now').mockImplementation(() => now() + slept);
  const timer = { durationSeconds: 60, countdownSeconds: 15, startAt: window.Timestamp.now() };
  documents.set(path, { status: LiveStreamAuctionStatus.Ongoing, timer, createdAt: timer.startAt });
  const { result } = renderHook(useAuctionContext, {
    // The clock runs for those as well who want less motion.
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
  // A line that is only just back may not answer.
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

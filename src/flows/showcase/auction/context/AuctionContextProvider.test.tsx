import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { answerFetch } from '@backend/rest/answerFetch';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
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
  const { result } = renderHook(useAuctionContext, { wrapper: Room });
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

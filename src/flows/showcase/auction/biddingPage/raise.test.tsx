import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Suspense } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { BehaviorSubject, firstValueFrom, NEVER, skip } from 'rxjs';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { SecondPressGuard } from '@/components/actions/SecondPressGuard';
import type { AuctionTimerSettings } from '@/domain/auction/auctionTimer';
import type { AuctionBid, LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { useAuctionBidding } from '@/flows/showcase/auction/context/AuctionBiddingContext';
import { AuctionBiddingContextProvider } from '@/flows/showcase/auction/context/AuctionBiddingContextProvider';
import { AuctionContext, generateAuctionContextProps } from '@/flows/showcase/auction/context/AuctionContext';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { AuctionBiddingBottomAction } from './AuctionBiddingBottomAction';

const mockBid = jest.fn();
const mockResponse = jest.fn(async () => {});
jest.mock('@/flows/showcase/auction/bidding/useBidFlow', () => ({
  useBidFlow: (_bidding: unknown, onBidSuccess: () => void) => async (price: number) => {
    mockBid(price);
    await mockResponse();
    onBidSuccess();
  },
}));
const mockContext = { sheetScreens$: NEVER };
jest.mock('@/appComponents/showSheet/useShowCaseContext', () => ({ useShowCaseContext: () => mockContext }));
jest.mock('@/appComponents/showSheet/useShowCaseActionScreensNavigation', () => ({
  useShowCaseActionScreensNavigation: () => ({ isFocused: () => false }),
}));
jest.mock('@/appComponents/login/usePresentLogin', () => ({ usePresentLogin: () => jest.fn() }));

provideCloud(openClient(createHub()));
const show = CurrentShow.LiveShow.create({ id: 'show', primary: { userId: 'host' } } as LiveStream);

const Controls = () => {
  const bidding = useAuctionBidding();
  return bidding && <AuctionBiddingBottomAction bidding={bidding} />;
};

type Step =
  | 'raise'
  | 'reset'
  | 'bid'
  | 'bid, undecided until the next bid'
  | 'rival bids $32'
  | 'rival bids $80'
  | 'rival bids $82'
  | 'rival bids $80 during raise'
  | 'rival bids $300 during raise'
  | 'paint'
  | 'read';

// The price to beat is $30.
test.each<[steps: Step[], bid: number | undefined]>([
  [['raise'], 34],
  [['raise', 'raise'], 36],
  [['raise', 'rival bids $80'], undefined],
  [['raise', 'rival bids $80', 'paint'], undefined],
  [['raise', 'rival bids $80', 'paint', 'raise'], undefined],
  [['raise', 'rival bids $80', 'read', 'read', 'raise'], 84],
  [['raise', 'raise', 'raise', 'rival bids $32', 'paint'], 34],
  [['rival bids $80', 'raise'], undefined],
  [['rival bids $80 during raise'], undefined],
  [['rival bids $80 during raise', 'paint'], undefined],
  [['rival bids $80', 'read', 'raise'], 84],
  [['rival bids $80', 'paint', 'raise', 'paint'], undefined],
  [['rival bids $80', 'paint'], undefined],
  [['rival bids $80', 'paint', 'rival bids $82', 'paint'], undefined],
  [['rival bids $80', 'read'], 82],
  [['rival bids $32', 'paint'], 34],
  [['raise', 'paint', 'reset', 'paint', 'rival bids $32'], undefined],
  [['rival bids $80', 'read', 'raise', 'paint', 'reset', 'paint'], 82],
  [['raise', 'bid', 'rival bids $80', 'read'], 82],
  [['raise', 'bid, undecided until the next bid', 'read', 'raise', 'rival bids $80', 'paint'], undefined],
  [['rival bids $80 during raise', 'read', 'read', 'rival bids $300 during raise', 'paint'], undefined],
])('after %j, a press on "Bid" at once bids %s', async (steps, bid) => {
  const auction = generateAuctionContextProps(
    new BehaviorSubject<AuctionTimerSettings | undefined>(undefined),
    makeMutable(Number.POSITIVE_INFINITY),
    makeMutable(0),
  );
  auction.auction$.next({ id: 'mug', status: 'ONGOING', startingPrice: 30 } as LiveStreamAuction);
  render(
    <ServiceFactoryProvider>
      <CurrentShowProvider show={show}>
        <AuctionContext value={auction}>
          <PortalProvider>
            <Suspense>
              <AuctionBiddingContextProvider>
                <Controls />
              </AuctionBiddingContextProvider>
            </Suspense>
          </PortalProvider>
        </AuctionContext>
      </CurrentShowProvider>
    </ServiceFactoryProvider>,
  );
  const isBidCovered = () =>
    screen.UNSAFE_getAllByType(SecondPressGuard).some(({ children }) => children.length);
  await waitFor(() => expect(isBidCovered()).toBe(false), { timeout: 4000 });
  mockBid.mockClear();
  /** Touches are compared with this clock. It doesn't depend on how busy the computer is. */
  let time = performance.now();
  const clock = jest.spyOn(performance, 'now').mockImplementation(() => time);
  const pass = async (milliseconds: number) => {
    await act(() => sleep(milliseconds));
    time += milliseconds;
  };
  const paint = () => pass(100);
  const rivalBids = (bidPrice: number) =>
    act(() => auction.currentBid$.next({ userId: 'bo', bidPrice } as AuctionBid));
  const press = async (name: RegExp, beforeTheFingerIsLifted?: () => Promise<void>) => {
    const touch = { nativeEvent: { timestamp: performance.now() } };
    const button = screen.getByText(name);
    fireEvent(button, 'startShouldSetResponderCapture', touch);
    fireEvent(button, 'pressIn', touch);
    await beforeTheFingerIsLifted?.();
    fireEvent.press(screen.getByText(name));
  };
  const duringRaise = (price: number) =>
    press(raise, async () => {
      rivalBids(price);
      await paint();
    });
  const raise = /^\+/;
  for (const step of steps) {
    if (step === 'raise') await press(raise);
    if (step === 'reset') fireEvent.press(screen.getByText('RESET'));
    if (step === 'rival bids $32') rivalBids(32);
    if (step === 'rival bids $80') rivalBids(80);
    if (step === 'rival bids $82') rivalBids(82);
    if (step === 'rival bids $80 during raise') await duringRaise(80);
    if (step === 'rival bids $300 during raise') await duringRaise(300);
    if (step === 'bid') {
      await press(/^Bid/);
      rivalBids(34);
      mockBid.mockClear();
    }
    if (step === 'bid, undecided until the next bid') {
      const decided = firstValueFrom(auction.currentBid$.pipe(skip(1)));
      mockResponse.mockImplementationOnce(async () => void (await decided));
      await press(/^Bid/);
      mockBid.mockClear();
    }
    if (step === 'paint') await paint();
    if (step === 'read') await pass(650);
  }
  if (!isBidCovered()) await press(/^Bid/);
  expect(mockBid.mock.calls).toEqual(bid ? [[bid]] : []);
  clock.mockRestore();
});

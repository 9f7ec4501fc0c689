import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { PortalHost, PortalProvider } from '@gorhom/portal';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { makeMutable } from 'react-native-reanimated';
import { BehaviorSubject, Subject } from 'rxjs';
import type { AuctionTimerSettings } from '@/domain/auction/auctionTimer';
import type { LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import {
  type AuctionBidding,
  AuctionBiddingContext,
} from '@/flows/showcase/auction/context/AuctionBiddingContext';
import { AuctionContext, generateAuctionContextProps } from '@/flows/showcase/auction/context/AuctionContext';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { WiredAuctionActionButton } from './WiredAuctionActionButton';

const mockSheetScreens$ = new Subject<string[]>();
const mockBid = jest.fn(async () => {});
jest.mock('@/flows/showcase/auction/bidding/useBidFlow', () => ({ useBidFlow: () => mockBid }));
jest.mock('@/appComponents/login/usePresentLogin', () => ({ usePresentLogin: () => jest.fn() }));
jest.mock('@/components/navigation/useSetIQKeyboardManager', () => ({ useSetIQKeyboardManager: () => {} }));
jest.mock('@/appComponents/showSheet/useShowCaseContext', () => ({
  useShowCaseContext: () => ({ sheetScreens$: mockSheetScreens$ }),
}));

provideCloud(openClient(createHub()));

const openRoom = () => {
  const auction = generateAuctionContextProps(
    new BehaviorSubject<AuctionTimerSettings | undefined>(undefined),
    makeMutable(Number.POSITIVE_INFINITY),
    makeMutable(0),
  );
  const offer = (id: string) => auction.auction$.next({ id, status: 'ONGOING' } as LiveStreamAuction);
  offer('mug');
  const actionSheet = { height: makeMutable(0), offsetY: makeMutable(0) };
  const buttonFor = (bidPrice: number, isBidding = false, hasLeapt = false) => {
    const bidding: Partial<AuctionBidding> = {
      availableForBidding: true,
      bidPrice,
      increment: 2,
      setBidPrice: () => {},
      isBidding,
      hasLeapt,
      actionSheet,
    };
    return (
      <AuctionContext value={auction}>
        <AuctionBiddingContext value={bidding as AuctionBidding}>
          <PortalProvider>
            <Suspense>
              <WiredAuctionActionButton />
            </Suspense>
            <PortalHost name="portal" />
          </PortalProvider>
        </AuctionBiddingContext>
      </AuctionContext>
    );
  };
  return { offer, buttonFor };
};

/** `at` is the time of the touch. A busy phone reports it later. A press by keyboard has a `timeStamp` instead. */
const touch = (text: string, at = performance.now(), clock = 'timestamp') =>
  fireEvent(screen.getByText(text), 'pressIn', { nativeEvent: { [clock]: at } });

test('a price that changes during a double press or under the finger is not bid', async () => {
  const { buttonFor } = openRoom();
  render(buttonFor(22));
  await act(() => sleep(100));
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1_000_000);
  fireEvent.press(screen.getByText('Bid $22.00'));
  clock.mockReturnValue(1_000_400);
  screen.rerender(buttonFor(26));
  fireEvent.press(screen.getByText('Bid $26.00'));
  expect(mockBid.mock.calls).toEqual([[22]]);
  clock.mockReturnValue(1_000_800);
  fireEvent.press(screen.getByText('Bid $26.00'));
  expect(mockBid.mock.calls).toEqual([[22], [26]]);

  // A rival outbids the user before the response arrives. A press in that time does nothing, and doesn't block the next
  // one.
  clock.mockReturnValue(1_001_600);
  screen.rerender(buttonFor(30, true));
  fireEvent.press(screen.getByText('Bid $30.00'));
  expect(mockBid).toHaveBeenCalledTimes(2);
  clock.mockReturnValue(1_002_000);
  screen.rerender(buttonFor(30));
  fireEvent.press(screen.getByText('Bid $30.00'));
  expect(mockBid).toHaveBeenLastCalledWith(30);

  // A price that appears only once the finger is on the button isn't bid.
  clock.mockReturnValue(1_003_000);
  touch('Bid $30.00');
  screen.rerender(buttonFor(500));
  fireEvent.press(screen.getByText('Bid $500.00'));
  expect(mockBid).not.toHaveBeenCalledWith(500);
  fireEvent.press(screen.getByText('Bid $500.00'));
  expect(mockBid).toHaveBeenLastCalledWith(500);
  clock.mockRestore();
  fireEvent.press(screen.getByLabelText('Other prices'));
  touch('Bid $508.00');
  screen.rerender(buttonFor(900));
  fireEvent.press(screen.getByText('Bid $908.00'));
  expect(mockBid).toHaveBeenCalledTimes(4);
});

test.each([
  ['touch', 'timestamp'],
  ['key', 'timeStamp'],
])(
  'a %s that is reported only after the next price was rendered does not bid that price',
  async (_, clock) => {
    const { buttonFor } = openRoom();
    render(buttonFor(22));
    await act(() => sleep(700));
    mockBid.mockClear();
    const beforeNewPrice = performance.now();
    screen.rerender(buttonFor(26));
    for (const pause of [0, 100]) {
      await act(() => sleep(pause));
      touch('Bid $26.00', beforeNewPrice, clock);
      fireEvent.press(screen.getByText('Bid $26.00'));
    }
    expect(mockBid).not.toHaveBeenCalled();
    touch('Bid $26.00', performance.now(), clock);
    fireEvent.press(screen.getByText('Bid $26.00'));
    expect(mockBid.mock.calls).toEqual([[26]]);
  },
);

test('a browser that dates touches wrongly can still bid', async () => {
  const { buttonFor } = openRoom();
  render(buttonFor(22));
  screen.rerender(buttonFor(26));
  await act(() => sleep(700));
  mockBid.mockClear();
  touch('Bid $26.00', performance.now() - 60_000);
  fireEvent.press(screen.getByText('Bid $26.00'));
  expect(mockBid.mock.calls).toEqual([[26]]);
});

test.each([
  ['bid button', [], 'Bid $82.00', 82],
  ['list of prices', ['Other prices'], 'Bid $86.00', 86],
  ['keypad', ['Other prices', 'Enter'], 'Bid $82.00', 82],
])(
  'the %s ignores a press that comes too soon after a rival has raised the price by several steps',
  async (_, opening, text, price) => {
    const { buttonFor } = openRoom();
    render(buttonFor(32));
    for (const name of opening) fireEvent.press(screen.queryByLabelText(name) ?? screen.getByText(name));
    await act(() => sleep(700));
    mockBid.mockClear();
    /** The time of the touches. It doesn't depend on how busy the computer is. */
    let time = performance.now();
    const clock = jest.spyOn(performance, 'now').mockImplementation(() => time);
    screen.rerender(buttonFor(82, false, true));
    for (const expected of [[], [[price]]]) {
      await act(() => sleep(100));
      time += 200;
      const button = screen.getAllByText(text).at(-1) as ReturnType<typeof screen.getByText>;
      fireEvent(button, 'pressIn', { nativeEvent: { timestamp: time } });
      fireEvent.press(button);
      expect(mockBid.mock.calls).toEqual(expected);
    }
    clock.mockRestore();
  },
);

/** On phones a touch stays with the element on which it began, even if something covers that element by now. */
const putFingerOn = (name: string) => {
  const { props } = screen.getByRole(/button|menuitem/, { name });
  const touch = {
    persist: () => {},
    dispatchConfig: {},
    currentTarget: { measure: () => {} },
    nativeEvent: {},
  };
  props.onResponderGrant(touch);
  return () => act(() => props.onResponderRelease(touch));
};

test.each(['Bid $22.00', 'Bid $24.00', 'Bid this price'])(
  'a touch on "%s" does not bid on a product that comes up before the finger is lifted',
  async (name) => {
    const { offer, buttonFor } = openRoom();
    render(buttonFor(22));
    await act(() => sleep(700));
    mockBid.mockClear();
    if (name !== 'Bid $22.00') fireEvent.press(screen.getByLabelText('Other prices'));
    if (name === 'Bid this price') {
      fireEvent.press(screen.getByText(/^Enter/));
      await act(() => sleep(500));
      fireEvent.press(screen.getByText('9'));
      fireEvent.press(screen.getByText('9'));
    }
    const lift = putFingerOn(name);
    act(() => offer('vase'));
    lift();
    await act(() => sleep(300));
    expect(mockBid).not.toHaveBeenCalled();
  },
);

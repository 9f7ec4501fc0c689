import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import type { LiveStreamAuction } from '@/domain/auction/LiveStreamAuction';
import type { LiveStream } from '@/domain/show/LiveStream';
import { provideCloud } from '@/services/cloud';
import { showAlert } from '@/services/errors/showAlert';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { serviceFactory } from '@/services/registry/serviceFactory';
import { Timestamp } from '@/wire/values';
import { useLeaveWithAuction } from './biddingPage/useLeaveWithAuction';
import { useEndAuction } from './manage/useEndAuction';

const mockNavigation = { push: jest.fn(), pop: jest.fn(), isFocused: jest.fn(() => true) };
const mockActions = { current: { finish: jest.fn() } };
jest.mock('@/appComponents/showSheet/useShowCaseActionScreensNavigation', () => ({
  useShowCaseActionScreensNavigation: () => mockNavigation,
}));
jest.mock('@/appComponents/showSheet/useShowCaseContext', () => ({
  useShowCaseContext: () => ({ actions: mockActions }),
}));
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockNavigation.isFocused() }));
jest.mock('@/components/navigation/useNavBack', () => ({ useNavBack: () => jest.fn() }));
jest.mock('@/services/errors/showAlert');

const hub = createHub();
provideCloud(openClient(hub));
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  jest.useRealTimers();
  jest.clearAllMocks();
});

const path = 'liveStreams/show/auctions/lot';
const liveStream = { id: 'show', eventId: 'fair', primary: { userId: 'host' } } as LiveStream;
const auction = {
  id: 'lot',
  status: 'ONGOING',
  sendItemStatus: 'NONE',
  listingId: 'bear',
  variantId: null,
  listing: { name: 'Bear', price: 90, discountPrice: 80 },
  timer: { durationSeconds: 30 },
} as LiveStreamAuction;

const openAuction = (answers: object) => {
  const auctionService = Object.assign(Object.create(serviceFactory.auctionService), answers);
  const wrapper = (props: PropsWithChildren) => (
    <ServiceFactoryProvider services={{ ...serviceFactory, auctionService }} {...props} />
  );
  return renderHook((expired: boolean) => useEndAuction(auction, liveStream, expired), {
    wrapper,
    initialProps: false,
  });
};

test('a host can finish a timed auction only after it expires, and sends the item once the winner is known', async () => {
  const finishAuction = jest.fn(async () =>
    hub.documents.set(path, { ...auction, winnerBid: { userId: 'ann', bidPrice: 25 } }),
  );
  const { result, rerender } = openAuction({ liveStreamAuctionApiControllerFinishAuction: finishAuction });
  await act(() => result.current.finish());
  expect(showAlert).toHaveBeenCalledWith('Cannot finish auction with timer that is still running');
  expect(finishAuction).not.toHaveBeenCalled();

  rerender(true);
  const finished = result.current.finish();
  await act(() => jest.advanceTimersByTimeAsync(2500));
  expect(mockNavigation.push).not.toHaveBeenCalled();
  hub.documents.update(path, { winnerBidId: 'top' });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await finished;
  expect(mockNavigation.push.mock.calls).toMatchObject([
    [
      '_sendItemAuction',
      {
        listing: { id: 'bear', price: 25, discountPrice: undefined, requireShipping: true },
        variantId: undefined,
        winnerBid: { id: 'top', userId: 'ann' },
        sellerId: 'host',
        eventId: 'fair',
      },
    ],
  ]);
});

test('an auction without bids is cancelled, but a bid that arrives at the last moment finishes or extends it', async () => {
  const ends: string[] = [];
  const { result, rerender } = openAuction({
    liveStreamAuctionApiControllerCancelAuction: async () => ends.push('cancelled'),
    liveStreamAuctionApiControllerFinishAuction: async () => ends.push('finished'),
  });
  hub.documents.set(path, { ...auction, winnerBid: { userId: 'ann', bidPrice: 25 }, winnerBidId: 'first' });
  rerender(true);
  await act(() => result.current.endWithoutBid());
  hub.documents.set(`${path}/bids/first`, {
    isValid: true,
    isUserBlocked: false,
    createdAt: Timestamp.now(),
  });
  await act(() => result.current.endWithoutBid());
  const pressed = result.current.endWithoutBid();
  rerender(false);
  await act(() => pressed);
  expect(ends).toEqual(['cancelled', 'finished']);
});

test('the bidding page closes after its auction has ended, but not while another page covers it', () => {
  const { rerender } = renderHook<void, boolean>(useLeaveWithAuction, { initialProps: false });
  expect(mockActions.current.finish).not.toHaveBeenCalled();
  rerender(true);
  mockNavigation.isFocused.mockReturnValue(false);
  rerender(false);
  expect(mockActions.current.finish).not.toHaveBeenCalled();
  mockNavigation.isFocused.mockReturnValue(true);
  rerender(false);
  expect(mockActions.current.finish).toHaveBeenCalledTimes(1);
});

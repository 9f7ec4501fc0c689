import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { LiveStreamAuctionStatus } from '@/domain/enums/shows';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { AuctionContextProvider } from '@/flows/showcase/auction/context/AuctionContextProvider';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { SpokenBid } from './SpokenBid';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

const hub = createHub();
const { documents } = hub;
routeFetchToHub(hub);
const { Timestamp } = provideCloud(openClient(hub));
const show = CurrentShow.LiveShow.create({ id: 'show', primary: { userId: 'host' } } as LiveStream);

test('a screen reader announces each new top bid once, but not one from before the viewer joined', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockImplementation();
  const bid = (bidPrice: number) =>
    documents.set(`liveStreams/show/auctions/mug/bids/${bidPrice}`, {
      bidPrice,
      user: { username: 'ann' },
      isValid: true,
      isUserBlocked: false,
      createdAt: Timestamp.now(),
    });
  documents.set('liveStreams/show', { primary: { userId: 'host' } });
  documents.set('liveStreams/show/auctions/mug', {
    status: LiveStreamAuctionStatus.Ongoing,
    startingPrice: 20,
    createdAt: Timestamp.now(),
  });
  bid(21);
  render(
    <CurrentShowProvider show={show}>
      <AuctionContextProvider>
        <SpokenBid />
      </AuctionContextProvider>
    </CurrentShowProvider>,
  );
  await act(() => sleep(200));
  expect(say).not.toHaveBeenCalled();
  await act(async () => {
    bid(25);
    await sleep(200);
  });
  expect(say.mock.calls).toEqual([['Top bid $25.00 by ann', { queue: true }]]);
});

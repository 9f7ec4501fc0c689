import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { showAlert } from '@/services/errors/showAlert';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import StartAuctionPreviewPage from './StartAuctionPreviewPage';
import { useStartAuction } from './useStartAuction';

const mockFinish = jest.fn();
jest.mock('@/flows/purchase/useFinishPurchaseFlow', () => ({ useFinishPurchaseFlow: () => mockFinish }));
jest.mock('@/components/navigation/useSetIQKeyboardManager', () => ({ useSetIQKeyboardManager: () => {} }));
jest.mock('@/services/errors/showAlert');
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const openRoom = async () => {
  const hub = createHub();
  const liveStream = { id: 'kiln', primary: { userId: 'ines' } };
  hub.documents.set('liveStreams/kiln', liveStream);
  hub.documents.set('stores/ines/listings/mug', { name: 'Mug', price: 20 });
  provideCloud(await openSignedIn(hub, 'ines'));
  routeFetchToHub(hub);
  const show = CurrentShow.LiveShow.create(liveStream as LiveStream);
  const wrapper = ({ children }: PropsWithChildren) => (
    <ServiceFactoryProvider>
      <CurrentShowProvider show={show}>{children}</CurrentShowProvider>
    </ServiceFactoryProvider>
  );
  return { documents: hub.documents, wrapper };
};

test('a retry after a lost response keeps the auction that was started, or starts a new one if that is over', async () => {
  const { documents, wrapper } = await openRoom();
  const { result } = renderHook(
    () =>
      useStartAuction({
        listing: { id: 'mug', price: 20 },
        startingPrice: 20,
        check: () => true,
        hasTimer: false,
        durationSeconds: 0,
        countdownSeconds: undefined,
      }),
    { wrapper },
  );
  const press = () => act(() => result.current.onPromise());

  loseResponse('/v1/');
  await press();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(mockFinish).not.toHaveBeenCalled();
  await press();
  expect(showAlert).toHaveBeenCalledTimes(1);
  expect(mockFinish).toHaveBeenCalledTimes(1);
  const auctions = () => documents.list('liveStreams/kiln/auctions');
  expect(auctions()).toHaveLength(1);

  const end = () => {
    for (const { id } of auctions())
      documents.update(`liveStreams/kiln/auctions/${id}`, { status: 'CLOSED' });
  };
  end();
  loseResponse('/v1/');
  await press();
  // The auction has started although the response was lost. It ends here.
  end();
  await press();
  expect(auctions()).toHaveLength(3);
});

test('"Confirm" uses the current text of the fields, even before they lose focus', async () => {
  const { documents, wrapper } = await openRoom();
  render(<StartAuctionPreviewPage listing={{ id: 'mug', name: 'Mug', price: 20 }} />, { wrapper });
  const type = (field: string, text: string) => fireEvent.changeText(screen.getByLabelText(field), text);
  fireEvent.press(screen.getByText('Edit'));
  type('Starting Bid', '$$1,250.00');
  fireEvent(screen.getByRole('switch'), 'accessibilityTap');
  await act(() => sleep(100));
  // An emptied field gets its previous value back on blur.
  type('Starting Time', '6');
  type('Starting Time', '');
  expect(screen.getByLabelText('Starting Time')).toHaveProp('value', '');
  fireEvent(screen.getByLabelText('Starting Time'), 'blur');
  expect(screen.getByLabelText('Starting Time')).toHaveProp('value', '60');
  type('Starting Time', '4');
  type('Starting Time', '45');
  await act(async () => {
    fireEvent.press(screen.getByText('Confirm'));
    await sleep(100);
  });
  expect(documents.list('liveStreams/kiln/auctions')).toMatchObject([
    { data: { startingPrice: 1250, timer: { durationSeconds: 45 } } },
  ]);
});

test('a price below the brand partner’s minimum is replaced by it, and the next press starts the auction', async () => {
  const { documents, wrapper } = await openRoom();
  const listing = { id: 'mug', name: 'Mug', price: 20, dropshipDetails: { supplierId: 'brand' } };
  render(<StartAuctionPreviewPage listing={listing} />, { wrapper });
  await act(() => sleep(100));
  fireEvent.press(screen.getByText('Edit'));
  fireEvent.changeText(screen.getByLabelText('Starting Bid'), '$5');
  const confirm = () =>
    act(async () => {
      fireEvent.press(screen.getByText('Confirm'));
      await sleep(100);
    });
  await confirm();
  expect(documents.list('liveStreams/kiln/auctions')).toEqual([]);
  await confirm();
  expect(documents.list('liveStreams/kiln/auctions')).toMatchObject([{ data: { startingPrice: 20 } }]);
});

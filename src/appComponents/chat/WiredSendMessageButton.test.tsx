import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Alert, Text } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { useGlobalChatContext } from '@/services/chat/GlobalChatContext';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { WiredSendMessageButton } from './WiredSendMessageButton';

const mockOpen = jest.fn();
const mockShow$ = new BehaviorSubject<CurrentShow | undefined>(undefined);
jest.mock('@/components/navigation/useRootNavigation', () => ({
  useRootNavigation: () => ({ navigate: mockOpen, push: mockOpen }),
}));
jest.mock('@/appComponents/AppContext', () => ({ useAppContext: () => ({ currentShow$: mockShow$ }) }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

const onAir = (userId: string) => ({
  id: `${userId}-show`,
  primary: { userId, status: { initialized: true, finished: false, aborted: false } },
});
for (const uid of ['ann', 'stranger', 'shop', 'host', 'watched'])
  documents.set(`profiles/${uid}`, { userType: 'seller' });
documents.set('profiles/customer', { userType: 'normal' });
documents.set('orders/1', { buyerId: 'ann', sellerId: 'shop' });
documents.set('orders/2', { buyerId: 'ann', sellerId: 'host' });
documents.set('orders/3', { buyerId: 'customer', sellerId: 'ann' });
for (const uid of ['stranger', 'host', 'watched']) documents.set(`liveStreams/${uid}-show`, onAir(uid));

beforeAll(async () => {
  accounts.put({ uid: 'ann' });
  await window.auth.signInWithCustomToken(accounts.customToken('ann'));
  mockShow$.next(CurrentShow.LiveShow.create(onAir('watched') as LiveStream));
});

const Button = (props: { targetUserId: string; alwaysRender?: boolean; hasRelation?: boolean }) => (
  <ServiceFactoryProvider>
    <Suspense>
      <WiredSendMessageButton {...props}>
        {({ liveStream, onPress }) => <Text onPress={onPress}>{liveStream ? 'on air' : 'off air'}</Text>}
      </WiredSendMessageButton>
    </Suspense>
  </ServiceFactoryProvider>
);

const tip = (initialScreen: string, initialParams: object) => [
  '_appBottomSheet',
  { initialScreen, initialParams },
];
const room = (targetUserId: string) => ['_chat', { targetUserId }];

beforeEach(() => mockOpen.mockClear());

test.each([
  ['stranger', 'on air', tip('_notCustomerTip', { sellerId: 'stranger' })],
  ['shop', 'off air', room('shop')],
  ['customer', 'off air', room('customer')],
  ['host', 'on air', tip('_sellerIsHostingShowTip', { liveshow: 'live_show_host-show' })],
  ['watched', 'on air', tip('_sellerIsHostingShowTip', { sellerId: 'watched' })],
])(
  'a press on the button to message the user "%s" opens the chat or the matching tip',
  async (targetUserId, standing, opened) => {
    render(<Button targetUserId={targetUserId} />);
    fireEvent.press(await screen.findByText(standing));
    await waitFor(() => expect(mockOpen.mock.calls).toMatchObject([opened]));
  },
);

test('a response that arrives after the user has left the page opens nothing', async () => {
  const { unmount } = render(<Button targetUserId="stranger" />);
  fireEvent.press(screen.getByText('off air'));
  unmount();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(mockOpen).not.toHaveBeenCalled();
});

test('a failed request shows an alert instead of the chat, and an existing conversation needs no request', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  const request = jest.spyOn(globalThis, 'fetch').mockRejectedValue(new Error('No line'));
  const { rerender } = render(<Button targetUserId="shop" />);
  fireEvent.press(screen.getByText('off air'));
  await waitFor(() => expect(alert).toHaveBeenCalledTimes(1));
  expect(mockOpen).not.toHaveBeenCalled();

  request.mockClear();
  rerender(<Button targetUserId="shop" hasRelation />);
  fireEvent.press(screen.getByText('off air'));
  expect(mockOpen.mock.calls).toEqual([room('shop')]);
  expect(request).not.toHaveBeenCalled();
  request.mockRestore();
});

test('a buyer can open the chat with the seller even if the check for the opposite relation fails', async () => {
  const answer = globalThis.fetch;
  const request = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((address, options) =>
      String(address).includes('/stores/ann/')
        ? Promise.reject(new Error('No line'))
        : answer(address, options),
    );
  render(<Button targetUserId="shop" />);
  fireEvent.press(screen.getByText('off air'));
  await waitFor(() => expect(mockOpen.mock.calls).toEqual([room('shop')]));
  request.mockRestore();
});

test('there is no button to message oneself, and none for the open chat unless `alwaysRender` is set', async () => {
  const { activeChat$ } = renderHook(useGlobalChatContext).result.current;
  render(
    <>
      <Button targetUserId="ann" alwaysRender />
      <Button targetUserId="shop" />
      <Button targetUserId="shop" alwaysRender />
    </>,
  );
  expect(screen.getAllByText('off air')).toHaveLength(2);
  await act(async () => activeChat$.next({ roomId: 'ann:shop', targetUserId: 'shop' }));
  expect(screen.getAllByText('off air')).toHaveLength(1);
});

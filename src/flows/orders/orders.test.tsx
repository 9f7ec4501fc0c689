import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { CommonAPIProvider } from '@/appComponents/commonActions/CommonAPIProvider';
import type { RootStackParamList } from '@/components/navigation/routes';
import { spreadScreens } from '@/components/navigation/spreadScreens';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { openWebPage } from '@/components/platform/openWebPage';
import { provideCloud } from '@/services/cloud';
import { onErrorAlert } from '@/services/errors/onErrorAlert';
import { openDialog } from '@/services/errors/openDialog';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { shareDownloads } from '@/services/sharing/shareDownloads';
import { uploadFile } from '@/services/uploads/uploadFile';
import { type Fields, Timestamp } from '@/wire/values';
import OrdersFlow from './OrdersFlow';
import OrderStatusUpdatedPageContent from './statusUpdate/OrderStatusUpdatedPageContent';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/services/errors/openDialog', () => ({ openDialog: jest.fn() }));
jest.mock('@/components/platform/openWebPage', () => ({ openWebPage: jest.fn(async () => {}) }));
jest.mock('@/services/sharing/shareDownloads', () => ({ shareDownloads: jest.fn(async () => {}) }));
jest.mock('@/services/uploads/uploadFile', () => ({
  uploadFile: jest.fn(async () => 'http://localhost/film.mp4'),
}));
jest.mock('@/appComponents/chat/WiredSendMessageButton', () => ({ WiredSendMessageButton: () => null }));
jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask'] });

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);
const answer = globalThis.fetch;
for (const uid of ['host', 'bo', 'cy']) {
  accounts.put({ uid });
  documents.set(`profiles/${uid}`, { username: uid });
}

/** How many more requests fail, by a text that their URL or body contains. */
const lost = new Map<string, number>();
const asked: string[] = [];
globalThis.fetch = async (input, init) => {
  const request = `${input} ${init?.body ?? ''}`;
  asked.push(request);
  const [word = '', times = 0] = [...lost].find(([part]) => request.includes(part)) ?? [];
  if (!times) return answer(input, init);
  lost.set(word, times - 1);
  return Response.json({ error: { status: 'UNAVAILABLE', message: 'Out of reach' } }, { status: 503 });
};
beforeEach(() => {
  jest.clearAllMocks();
  lost.clear();
  asked.length = 0;
});

const place = (id: string, more: Fields) =>
  documents.set(`orders/${id}`, {
    orderNumber: '517',
    buyerId: 'bo',
    buyer: { username: 'bo' },
    sellerId: 'host',
    seller: { storeFrontName: 'Clay' },
    status: 'created',
    listingId: 'mug',
    listingSnapshot: { name: 'Mug', price: 20 },
    quantity: 1,
    createdAt: Timestamp.now(),
    ...more,
  });

const navigation = createNavigationContainerRef<RootStackParamList>();
const Root = createStackNavigator();
const Empty = wrapNavigatorScreen(() => null);
const pages = {
  home: Empty,
  _camera: Empty,
  _mediaPreview: Empty,
  ordersFlow: wrapNavigatorScreen(OrdersFlow),
  _orderStatusUpdatedNotification: wrapNavigatorScreen(OrderStatusUpdatedPageContent),
};
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const pass = async (time = 500) => {
  for (let passed = 0; passed < time; passed += 50) await act(() => jest.advanceTimersByTimeAsync(50));
};
const open = async (uid: string, ...page: [name: keyof typeof pages, params: object]) => {
  void window.auth.signInWithCustomToken(accounts.customToken(uid));
  await pass(100);
  render(
    <ServiceFactoryProvider>
      <SafeAreaProvider initialMetrics={metrics}>
        <CommonAPIProvider>
          <NavigationContainer ref={navigation}>
            <Suspense>
              <Root.Navigator>{spreadScreens(Root.Screen, pages)}</Root.Navigator>
            </Suspense>
          </NavigationContainer>
        </CommonAPIProvider>
      </SafeAreaProvider>
    </ServiceFactoryProvider>,
  );
  await pass(100);
  act(() => navigation.navigate(...(page as unknown as ['home'])));
  await pass();
};
const openOrder = (uid: string, orderId: string, more?: object) =>
  open(uid, 'ordersFlow', { screen: 'orderDetail', params: { orderId, ...more } });
const press = async (name: string | RegExp, time?: number, role = 'button') => {
  fireEvent.press(screen.getByRole(role, { name }));
  await pass(time);
};
const alerts = () =>
  jest.mocked(openDialog).mock.calls.map(([title, message]) => `${title} ${message ?? ''}`);

test('loading an order can be retried after a failure, and a buyer can’t open the seller’s view through the URL', async () => {
  place('plain', { shippingLabelStatus: { noLabel: true } });
  lost.set('plain:detail', 1);
  await openOrder('bo', 'plain', { mode: 'seller' });
  await press('Retry');
  screen.getByText('Order Total (Adjusted)');
  expect(screen.queryByText(/Generate Label|Net Sales/)).toBeNull();
  expect(asked.join()).not.toContain('refunds:detail');
});

test('an open order page updates when the parcel is shipped and delivered, also for its other items', async () => {
  place('parcel', {});
  place('joined', { masterOrderId: 'parcel' });
  await openOrder('bo', 'parcel');
  expect(screen.queryByText('Track')).toBeNull();
  documents.set('orders/parcel/trackingRecords/first', { trackingNumber: '1Z9', isRemoved: false });
  documents.update('orders/parcel', { sellerTrackingInfo: { trackingInfo: '1Z9' } });
  await pass();
  screen.getByText('Track');

  documents.update('orders/joined', { status: 'completed' });
  documents.update('orders/parcel', { status: 'completed' });
  await pass();
  expect(screen.getAllByText('Review')).toHaveLength(2);

  // If refetching fails, the page stays as it is.
  lost.set('parcel:', 2);
  documents.update('orders/parcel', { quantity: 2 });
  await pass();
  expect([screen.getAllByText('Review').length, screen.queryByText('Track')]).toEqual([2, expect.anything()]);
});

test('packing retries a lost request, and a request that keeps failing ends the steps with a single alert', async () => {
  place('first', { shippingMethod: 'pickup', pickupStatus: 'open' });
  place('second', { shippingMethod: 'pickup', pickupStatus: 'open', masterOrderId: 'first' });
  await openOrder('host', 'second');
  lost.set('"packed"', 1);
  await press('Mark as Packed', 200);
  expect(documents.get('orders/second')?.pickupStatus).toBe('processing');
  await press('Mark as Packed', 1000);
  const steps = asked.flatMap((request) => /first:set-pickup-status .*:"(\w+)"/.exec(request)?.[1] ?? []);
  expect(steps).toEqual(['new', 'processing', 'packed', 'packed']);

  lost.set('"completed"', 3);
  await press('Complete', 3000);
  expect(alerts()).toEqual([expect.stringContaining('Out of reach')]);
  expect(asked.join()).not.toContain(':finalize');
  await press('Complete');
  expect(documents.get('orders/second')).toMatchObject({ status: 'completed', pickupStatus: 'completed' });
});

test('a pickup that a lost connection interrupted can be continued, and sends only the remaining steps', async () => {
  const news = () => (hub.pushes.trays.get('bo') ?? []).filter(({ data }) => data?.orderId === 'halfway');
  const steps = () =>
    asked.flatMap((request) => /halfway:(finalize|set-pickup-status .*:"\w+")/.exec(request)?.[1] ?? []);
  place('halfway', { shippingMethod: 'pickup', pickupStatus: 'new' });
  for (const [button, lostStep] of [
    ['Mark as Packed', '"packed"'],
    ['Complete', 'halfway:finalize'],
  ] as const) {
    await openOrder('host', 'halfway');
    lost.set(lostStep, 3);
    await press(button, 3000);
    expect(alerts()).toHaveLength(1);
    screen.unmount();

    await openOrder('host', 'halfway');
    asked.length = 0;
    await press(button, 1000);
    expect(steps()).toEqual([expect.stringMatching(/packed|finalize/)]);
    expect(screen.queryByRole('button', { name: button })).toBeNull();
    expect(alerts()).toHaveLength(1);
    jest.clearAllMocks();
    screen.unmount();
  }
  expect(documents.get('orders/halfway')).toMatchObject({ status: 'completed', pickupStatus: 'completed' });
  expect(news().map(({ data }) => data?.type)).toEqual(['orderReviewRemind', 'orderStatusChange']);
});

test('the tracking form stays open until the order has the new number, and shows it when opened again', async () => {
  const own = { shippingLabelStatus: { disabled: true }, orderShipmentGroupStatus: { customer: true } };
  place('own', { ...own, shippingMethod: 'sellerProvide' });
  await openOrder('host', 'own');
  await press('Add Tracking');
  const sellerTrackingInfo = { trackingInfo: '1Z9', trackingURL: 'http://localhost/1Z9' };
  // The server trims the trailing space.
  fireEvent.changeText(screen.getByLabelText('Tracking #'), `${sellerTrackingInfo.trackingInfo} `);
  fireEvent.changeText(screen.getByLabelText('Tracking URL'), sellerTrackingInfo.trackingURL);
  const call = jest
    .spyOn(window.functions, 'httpsCallable')
    .mockReturnValueOnce(async () => ({ data: null }));
  await press('Save');
  expect(call).toHaveBeenCalledTimes(1);
  expect(navigation.getCurrentRoute()?.name).toBe('_orderCustomTrackingInfo');
  documents.update('orders/own', { sellerTrackingInfo });
  await pass();
  await press('Update Tracking');
  expect(screen.getByLabelText('Tracking #').props.value).toBe('1Z9');
});

test('a phone shares the shipping label and packing slip, or opens them in the browser if that fails', async () => {
  const [labelUrl, slipUrl] = ['http://localhost/label.pdf', 'http://localhost/slip.pdf'];
  place('label', {
    shippingLabelStatus: { generated: true },
    shipment: { labelUrl },
    packingSlip: { slipUrl },
  });
  await openOrder('host', 'label');
  await press('Print Label');
  expect(jest.mocked(shareDownloads).mock.calls[0]?.[0]).toEqual([
    { url: labelUrl, name: '517_shipment.pdf' },
    { url: slipUrl, name: '517_packing_slip.pdf' },
  ]);
  expect(openWebPage).not.toHaveBeenCalled();
  jest.mocked(shareDownloads).mockRejectedValueOnce(new Error('No room'));
  await press('Print Label', 1500);
  expect(jest.mocked(openWebPage).mock.calls).toEqual([[slipUrl], [labelUrl]]);
});

test('the status dialog shows a packed pickup and links to it, but closes immediately for any other order', async () => {
  const pickupAddress = { line1: '1 Elm St', city: 'Austin' };
  place('packed', { shippingMethod: 'pickup', pickupStatus: 'packed', pickupAddress });
  place('shipped', { shippingMethod: 'kestrixProvide' });
  for (const orderId of ['shipped', 'nowhere']) {
    await open('bo', '_orderStatusUpdatedNotification', { orderId });
    expect(navigation.getCurrentRoute()?.name).toBe('home');
    screen.unmount();
  }
  await open('bo', '_orderStatusUpdatedNotification', { orderId: 'packed' });
  screen.getByText('Your order from Clay is ready at 1 Elm St, Austin');
  await press('See Details', 2000, 'link');
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['home', 'ordersFlow']);
  expect(navigation.getCurrentRoute()).toMatchObject({ name: 'orderDetail', params: { orderId: 'packed' } });
});

test('a reminder requests one review, for an item without one; a refused review is resent without a second upload', async () => {
  place('reviewed', { status: 'completed' });
  for (const id of ['cup', 'jug']) place(id, { status: 'completed', masterOrderId: 'reviewed' });
  const review = {
    type: 'orderVideoMessage',
    purpose: 'review',
    userIdFrom: 'bo',
    userIdTo: 'host',
    available: true,
  };
  documents.set('messages/old', { ...review, orderId: 'reviewed' });
  await openOrder('bo', 'reviewed', { origin: 'notification:reviewRemind' });
  await pass(2000);
  expect(screen.getAllByText(/How was your order from/)).toHaveLength(1);
  await press('Happy', 100, 'radio');
  await press('Next');
  lost.set('/v1/messages', 1);
  const camera = navigation.getCurrentRoute()?.params as RootStackParamList['_camera'];
  act(() => {
    navigation.goBack();
    camera?.onSelected?.('file:///film.mp4', { type: 'video', uri: 'file:///film.mp4' });
  });
  await pass(1000);
  await press(/click here to retry/, 3000);
  expect(uploadFile).toHaveBeenCalledTimes(1);
  expect(documents.list('messages', { where: [['emoji', '==', 'smile']] })).toMatchObject([
    { data: { orderId: 'cup' } },
  ]);
  expect(screen.getAllByText('Sent')).toHaveLength(2);
  expect(screen.queryByText(/How was your order from/)).toBeNull();
  expect(alerts()).toEqual([]);
});

test('each reminder requests a review, even if the page of its order is already open', async () => {
  for (const id of ['lamp', 'rug']) place(id, { status: 'completed' });
  const origin = 'notification:reviewRemind';
  await openOrder('bo', 'lamp', { origin });
  for (const orderId of ['lamp', 'rug']) {
    await pass(2000);
    expect(screen.getAllByText(/How was your order from/)).toHaveLength(1);
    await press('Close');
    expect(screen.queryByText(/How was your order from/)).toBeNull();
    act(() => navigation.navigate('ordersFlow', { screen: 'orderDetail', params: { orderId, origin } }));
  }
  await pass(2000);
  screen.getByText(/How was your order from/);
});

test.each([
  ['A seller', 'host', 'Submit Thank You', {}],
  ['The receiver of a gift', 'cy', 'Say Thank You', { gifting: { recipientId: 'cy', recipient: {} } }],
])(
  '%s sees why a thank-you video was not sent, and can resend it, even after leaving the page',
  async (_, uid, button, more) => {
    const orderId = `thanks-${uid}`;
    place(orderId, { status: 'completed', ...more });
    await openOrder(uid, orderId);
    const film = 'file:///film.mp4';
    await press(button);
    const camera = navigation.getCurrentRoute()?.params as RootStackParamList['_camera'];
    act(() => navigation.goBack());
    const send = async () => {
      // Like the camera, which shows an alert if `onSelected` rejects.
      act(() => {
        Promise.resolve(camera?.onSelected?.(film, { type: 'video', uri: film })).catch(onErrorAlert);
      });
      await pass();
    };
    const sent = () => documents.list('messages', { where: [['orderId', '==', orderId]] });
    jest.mocked(uploadFile).mockRejectedValueOnce(new Error('The line is down'));
    await send();
    lost.set('/v1/messages', 1);
    await press(/click here to retry/);
    expect(alerts()).toEqual(['The line is down ', 'Out of reach ']);
    screen.unmount();

    await openOrder(uid, orderId);
    loseResponse('/v1/messages');
    await press(/click here to retry/);
    expect(alerts()).toHaveLength(3);
    expect(screen.queryByRole('button', { name: /click here to retry/ })).toBeNull();
    expect(uploadFile).toHaveBeenCalledTimes(2);
    await send();
    expect(alerts()).toHaveLength(3);
    expect(sent()).toHaveLength(1);
  },
);

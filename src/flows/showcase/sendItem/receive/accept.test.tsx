import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { useShowCaseContext } from '@/appComponents/showSheet/useShowCaseContext';
import { nest } from '@/components/layout/nest';
import { RxAutoHangUpProviderForPage } from '@/components/navigation/RxAutoHangUpProviderForPage';
import type { SendItem } from '@/domain/sendItem/SendItem';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { Purchased } from '@/flows/purchase/result/PurchaseSuccessParams';
import type { ReceiveSendItemParams } from '@/flows/showcase/sendItem/SendItemParams';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { TolvBridge } from '@/services/native/TolvBridge';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { tokenOfTestCard } from '@/wire/testCards';
import ReceiveSendItemPreviewPage from './ReceiveSendItemPreviewPage';
import WiredConfirmReceivedSendItemPage from './WiredConfirmReceivedSendItemPage';

// After a lost response, the order isn't found by polling, only by the next press.
jest.mock('@/services/rest/pollForAWhile', () => ({ pollForAWhile: async () => undefined }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/appComponents/analytics/useTrackZqEvent', () => ({ useTrackZqEvent: () => () => {} }));
jest.mock('@/appComponents/payment/useIsApplePayAvailable', () => ({ useIsApplePayAvailable: () => true }));

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

const place = {
  firstName: 'Ann',
  lastName: 'Lee',
  email: 'ann@example.com',
  city: 'Portland',
  state: 'OR',
  postalCode: '97205',
};
const home = {
  ...place,
  primaryPhone: '+13125550142',
  line1: '1 Oak St',
  line2: null,
  country: 'US',
  compareHash: 'home',
};
Object.assign(TolvBridge, {
  requestApplePay: async () => ({
    ...place,
    phoneNumber: '3125550142',
    street: '1 Oak St',
    isoCountryCode: 'US',
  }),
  tokenizeApplePayStripe: async () => tokenOfTestCard('4242424242424242').id,
  finalizeApplePay: async () => {},
});

const seller = { id: 'ines', firstName: 'Ines', storeFrontName: 'Kiln & Co' };
const liveStream = { id: 'kiln', title: 'Kiln', primary: { userId: 'ines', profile: seller } };
const mug = { name: 'Mug', price: 20, quantity: 2 };
const sent = {
  type: 'normal',
  status: 'PROCESSING',
  fromUserId: 'ines',
  fromUser: seller,
  toUserId: 'ann',
  listing: mug,
  listingId: 'mug',
  variantId: null,
  price: 12,
  quantity: 1,
};

const Paid = ({ onSeen }: Purchased) => {
  usePageViewTracking(() => void onSeen?.());
  return <Text>Paid</Text>;
};
const Sheet = createStackNavigator();
const closeSheet = jest.fn();
const Question = ({ isInSheet }: { isInSheet: boolean }) => {
  const { actions } = useShowCaseContext();
  if (isInSheet)
    actions.current = {
      ...{ navigator: null, present: () => {}, finish: closeSheet },
      bottomSheetRef: () => null,
    };
  return <WiredConfirmReceivedSendItemPage sendItem={{ ...sent, id: 'item' } as unknown as SendItem} />;
};
const ask = async (stored: object, isInSheet = false) => {
  accounts.put({ uid: 'ann' });
  accounts.put({ uid: 'ines' });
  documents.set('config/public_config', {});
  documents.set('profiles/ann', { firstName: 'Ann', lastName: 'Lee' });
  documents.set('privateProfiles/ann', { addresses: [home], defaultAddress: home });
  documents.set('profiles/ines', seller);
  documents.set('stores/ines', { name: 'Kiln & Co', profile: seller });
  documents.set('liveStreams/kiln', liveStream);
  documents.set('liveStreams/kiln/listings/mug', mug);
  documents.set('liveStreams/kiln/sendItems/item', { ...stored });
  await window.auth.signInWithCustomToken(accounts.customToken('ann'));
  render(
    nest(
      <ObservableResourceHolderProvider namespace="" />,
      <ServiceFactoryProvider />,
      <CurrentShowProvider show={CurrentShow.LiveShow.create(liveStream as unknown as LiveStream)} />,
      <ShowCaseNavigatorProvider />,
      <NavigationContainer>
        <Sheet.Navigator
          screenOptions={{ animation: 'none', headerLeft: () => null }}
          screenLayout={({ children }) => <Suspense>{children}</Suspense>}
        >
          <Sheet.Screen name="_confirmReceivedSendItem">
            {() => <Question isInSheet={isInSheet} />}
          </Sheet.Screen>
          <Sheet.Screen name="_receiveSendItem">
            {({ route }) => (
              <RxAutoHangUpProviderForPage>
                <ReceiveSendItemPreviewPage {...(route.params as ReceiveSendItemParams)} />
              </RxAutoHangUpProviderForPage>
            )}
          </Sheet.Screen>
          <Sheet.Screen name="_purchaseFailed">
            {({ navigation }) => <Text onPress={() => navigation.goBack()}>Oops</Text>}
          </Sheet.Screen>
          <Sheet.Screen name="_purchaseSuccess">
            {({ route }) => <Paid {...(route.params as Purchased)} />}
          </Sheet.Screen>
        </Sheet.Navigator>
      </NavigationContainer>,
    ),
  );
  await screen.findByText('Kindly Decline');
};
const accept = async (stored: object) => {
  await ask(stored);
  fireEvent.press(screen.getByText('Accept'));
  await screen.findByText('Accept & Pay with Card');
};

test('a second press on "Accept", while the payment page slides in, does not open it again', async () => {
  await ask(sent);
  const button = screen.getByRole('button', { name: 'Accept' });
  fireEvent.press(button);
  await screen.findByText('Accept & Pay with Card');
  await act(async () => {
    button.props.onClick({ nativeEvent: {} });
    await sleep(300);
  });
  expect(screen.getAllByText('Accept & Pay with Card', { includeHiddenElements: true })).toHaveLength(1);
});

test.each([
  [
    'answered on another device',
    () => documents.update('liveStreams/kiln/sendItems/item', { status: 'CONFIRMED' }),
  ],
  ['declined here', () => fireEvent.press(screen.getByText('Kindly Decline'))],
])('the page of an offered item closes exactly once when the item is %s', async (_answer, answer) => {
  closeSheet.mockClear();
  await ask(sent, true);
  await act(async () => answer());
  await waitFor(() => expect(closeSheet).toHaveBeenCalled());
  await act(() => sleep(300));
  expect(closeSheet).toHaveBeenCalledTimes(1);
});

test('an offered item can be bought with Apple Pay at the offered price, packed as a gift', async () => {
  await accept(sent);
  await waitFor(() => expect(screen.getByLabelText('Apple Pay')).toBeEnabled());
  expect(screen.queryByLabelText('Back')).toBeNull();
  fireEvent.press(screen.getByLabelText('Send as a gift'));
  fireEvent.changeText(screen.getByPlaceholderText(/Leave a gift message/), 'For Bo');
  fireEvent.press(screen.getByLabelText('Apple Pay'));
  await screen.findByText('Paid');
  expect(documents.get('liveStreams/kiln/sendItems/item')?.status).toBe('CONFIRMED');
  expect(documents.list('orders')).toMatchObject([
    {
      data: {
        priceComponents: { listingPrice: 12 },
        giftPackage: { isGiftPackage: true, giftMessage: 'For Bo' },
      },
    },
  ]);
});

test('if the order fees can’t be loaded, the buyer sees why and can go back', async () => {
  await accept({ ...sent, quantity: 2 });
  await screen.findByText(/error occurred while fetching order fees: This is not the item that was sent/);
  fireEvent.press(await screen.findByLabelText('Back'));
  await screen.findByText('Kindly Decline');
});

test('after the order fees failed to load, the first press reloads them, and the second pays', async () => {
  const card = { last4digits: '4242', stripePaymentMethodId: 'pm_ann', createdAt: window.Timestamp.now() };
  documents.set('payments/ann/creditCards/visa', card);
  loseResponse('/v1/orders:preview');
  await accept(sent);
  await screen.findByText(/error occurred while fetching order fees/);
  fireEvent.press(screen.getByText('Accept & Pay with Card'));
  await screen.findAllByText('$12.00');
  expect(screen.queryByText('Paid')).toBeNull();
  fireEvent.press(screen.getByText('Accept & Pay with Card'));
  await screen.findByText('Paid');
});

test('Apple Pay has its own button, and is not listed among the cards', async () => {
  const card = { last4digits: '4242', stripePaymentMethodId: 'pm_ann', createdAt: window.Timestamp.now() };
  documents.set('payments/ann/creditCards/visa', card);
  await accept(sent);
  fireEvent.press(await screen.findByText('**** 4242'));
  await screen.findByText(/\(\*{4}4242\)/);
  expect(screen.queryByText('Use Apple Pay')).toBeNull();
});

test('if the response to a payment is lost, the buyer finds the item accepted after going back', async () => {
  const card = { last4digits: '4242', stripePaymentMethodId: 'pm_ann', createdAt: window.Timestamp.now() };
  documents.set('payments/ann/creditCards/visa', card);
  const orders = documents.list('orders').length;
  await accept(sent);
  await screen.findByText('**** 4242');
  await waitFor(() => expect(screen.getByLabelText('Apple Pay')).toBeEnabled());
  loseResponse('/v2/orders');
  fireEvent.press(screen.getByText('Accept & Pay with Card'));
  fireEvent.press(await screen.findByText('Oops'));
  await screen.findByText('CONFIRMED');
  // The server returns no fees for an accepted item. The page must still have a Back button, and show no error.
  await screen.findByLabelText('Back');
  expect(screen.queryByText(/error occurred/)).toBeNull();
  expect(documents.list('orders')).toHaveLength(orders + 1);
});

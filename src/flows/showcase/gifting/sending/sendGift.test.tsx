import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Alert, AppState } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { nest } from '@/components/layout/nest';
import { RxAutoHangUpProviderForPage } from '@/components/navigation/RxAutoHangUpProviderForPage';
import { sampleAddress } from '@/domain/address/sampleAddress';
import type { PaymentMethod } from '@/domain/payment/PaymentMethod';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { provideCloud } from '@/services/cloud';
import { captureException } from '@/services/errors/captureException';
import { TolvBridge } from '@/services/native/TolvBridge';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { tokenOfTestCard } from '@/wire/testCards';
import SendGiftSuccess, { type SendGiftSuccessParams } from './SendGiftSuccess';
import WiredSendGiftConfirmation from './WiredSendGiftConfirmation';

// After a lost response, the order isn't found by polling, only by the next press.
jest.mock('@/services/rest/pollForAWhile', () => ({ pollForAWhile: async () => undefined }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/services/errors/captureException', () => ({ captureException: jest.fn() }));
// The failure page gets an `Error` in its route params, and React Navigation warns about that.
jest.spyOn(console, 'warn').mockImplementation();
const alert = jest.spyOn(Alert, 'alert').mockImplementation();
const sheet = {
  requestApplePay: jest.fn(async () => {}),
  tokenizeApplePayStripe: jest.fn(async () => tokenOfTestCard('4242424242424242').id),
  finalizeApplePay: jest.fn(async () => {}),
};
Object.assign(TolvBridge, sheet);

// A receipt counts as read only while the app is in the foreground.
AppState.currentState = 'active';

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

const card: PaymentMethod = {
  type: 'creditCard',
  card: { id: 'visa', type: 'Visa', last4digits: '4242', stripePaymentMethodId: 'pm_1' },
};
const fees = {
  subtotal: 20,
  shippingFee: 5,
  couponDiscountProductAmount: 3,
  couponDiscountShippingFeeAmount: 0,
  salesTaxAmount: 0,
  total: 22,
};
const liveStream = { id: 'kiln', title: 'Kiln', primary: { userId: 'host', profile: { id: 'host' } } };
const Stack = createStackNavigator();

/**
 * In `fees`, the discount of $3 comes from a coupon. On the server, the mug's price is reduced instead, so the total is
 * the same.
 */
const confirm = async (paymentMethod: PaymentMethod, price = 17) => {
  documents.set('profiles/cleo', { username: 'cleo' });
  documents.set('profiles/ann', { firstName: 'Ann' });
  documents.set('payments/ann/creditCards/visa', { stripePaymentMethodId: 'pm_1' });
  documents.set('liveStreams/kiln', liveStream);
  documents.set('liveStreams/kiln/listings/mug', { name: 'Mug', price, quantity: 9 });
  await window.auth.signInWithCustomToken(hub.accounts.customToken('ann'));
  const listing = { id: 'mug', name: 'Mug' };
  const giftReceiver = { id: 'cleo', username: 'cleo' };
  const context = {
    listing,
    quantity: 1,
    coupons: [],
    giftReceiver,
    paymentMethod,
    fees,
    activeShippingMode: 'shipping',
  } as unknown as PurchaseContext;
  const gift = { context, receiver: giftReceiver, quantity: 1, listing, paymentMethod };
  const container = createNavigationContainerRef();
  const routes = [{ name: 'product' }, { name: '_sendGiftConfirmation' }];
  render(
    nest(
      <Suspense />,
      <ServiceFactoryProvider />,
      <CurrentShowProvider show={CurrentShow.LiveShow.create(liveStream as LiveStream)} />,
      <ShowCaseNavigatorProvider />,
      <NavigationContainer ref={container} initialState={{ index: 1, routes }}>
        <Stack.Navigator
          screenOptions={{ animation: 'none' }}
          screenLayout={({ children }) => (
            <RxAutoHangUpProviderForPage>{children}</RxAutoHangUpProviderForPage>
          )}
        >
          <Stack.Screen name="product">{() => null}</Stack.Screen>
          <Stack.Screen name="_sendGiftConfirmation">
            {() => <WiredSendGiftConfirmation {...gift} orderFees={fees} variant={undefined} />}
          </Stack.Screen>
          <Stack.Screen name="_sendGiftSuccess">
            {({ route }) => <SendGiftSuccess {...(route.params as SendGiftSuccessParams)} />}
          </Stack.Screen>
          <Stack.Screen name="_purchaseFailed">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );
  await pass(1);
  for (const amount of ['$20.00', '$5.00', '-$3.00', '$22.00'])
    expect(screen.getByText(amount)).toBeOnTheScreen();
  fireEvent.press(screen.getByText(/Confirm & Pay with/));
  await pass(2);
  return container.getRootState()?.routes.map(({ name }) => name);
};
const confirmation = ['product', '_sendGiftConfirmation'];

test('a gift fails without the receiver’s address, and is bought only for the price that was shown', async () => {
  documents.set('privateProfiles/cleo', {});
  expect(await confirm(card)).toEqual([...confirmation, '_purchaseFailed']);
  expect(documents.list('orders')).toEqual([]);
  screen.unmount();

  documents.set('privateProfiles/cleo', { defaultAddress: sampleAddress });
  expect(await confirm(card)).toEqual(['product', '_sendGiftSuccess']);
  expect(screen.getByText('Wait for cleo to accept.')).toBeOnTheScreen();
  expect(documents.list('orders')).toHaveLength(1);
  screen.unmount();

  expect(await confirm(card, 30)).toEqual(['product']);
  expect(alert.mock.calls[0]?.[0]).toContain('The total has changed to $35.00.');
  expect(documents.list('orders')).toHaveLength(1);
});

test('a retry after a lost response does not order the gift twice, and explains that the first attempt worked', async () => {
  documents.set('privateProfiles/cleo', { defaultAddress: sampleAddress });
  const ordered = documents.list('orders').length;
  const answer = globalThis.fetch;
  globalThis.fetch = async (input, init) => {
    const response = await answer(input, init);
    if (String(input).endsWith('/v2/orders')) throw new TypeError('offline');
    return response;
  };
  expect(await confirm(card)).toEqual([...confirmation, '_purchaseFailed']);
  screen.unmount();
  globalThis.fetch = answer;
  expect(await confirm(card)).toEqual(['product', '_sendGiftSuccess']);
  expect(screen.getByText(/^Your earlier try had gone through/)).toBeOnTheScreen();
  expect(documents.list('orders')).toHaveLength(ordered + 1);
});

test('cancelling Apple Pay returns to the confirmation, and a sheet that fails to close does not lose a paid gift', async () => {
  documents.set('privateProfiles/cleo', { defaultAddress: sampleAddress });
  const ordered = documents.list('orders').length;
  sheet.requestApplePay.mockRejectedValueOnce(Object.assign(new Error('closed'), { code: 'cancelled' }));
  expect(await confirm({ type: 'applePay' })).toEqual(confirmation);
  expect(sheet.finalizeApplePay.mock.calls).toEqual([[false]]);
  screen.unmount();

  sheet.finalizeApplePay.mockRejectedValueOnce(new Error('stuck'));
  expect(await confirm({ type: 'applePay' })).toEqual(['product', '_sendGiftSuccess']);
  expect(documents.list('orders')).toHaveLength(ordered + 1);
  expect(captureException).toHaveBeenCalledTimes(1);
});

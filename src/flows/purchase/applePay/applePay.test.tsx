import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
import { Alert } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { RxAutoHangUpProviderForPage } from '@/components/navigation/RxAutoHangUpProviderForPage';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { PurchaseContext } from '@/flows/purchase/context/PurchaseContext';
import { usePreviewApplePay } from '@/flows/purchase/preview/usePreviewApplePay';
import type { Purchased } from '@/flows/purchase/result/PurchaseSuccessParams';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import type { ApplePayUpdate } from '@/services/native/bridgeTypes';
import { TolvBridge, tolvEvent } from '@/services/native/TolvBridge';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { tokenOfTestCard } from '@/wire/testCards';

const listeners = new Set<(event: never) => void>();
const bridge = {
  requestApplePay: jest.fn(),
  tokenizeApplePayStripe: jest.fn(),
  finalizeApplePay: jest.fn(),
  postToNative: jest.fn(),
};
Object.assign(TolvBridge, bridge);
jest.spyOn(tolvEvent, 'addListener').mockImplementation((_, listener) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
});
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/appComponents/analytics/useTrackZqEvent', () => ({ useTrackZqEvent: () => () => {} }));
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

const seller = { id: 'ines', firstName: 'Ines', storeFrontName: 'Kiln & Co' };
const liveStream = { id: 'kiln', title: 'Kiln', primary: { userId: 'ines', profile: seller } };
const mug = { name: 'Mug', price: 20, quantity: 2 };
const context: PurchaseContext = {
  storeId: 'ines',
  storeName: 'Kiln & Co',
  listing: { ...mug, id: 'mug', requireShipping: true },
  quantity: 1,
  coupons: [],
  usableCoupons: [],
  shippingModes: ['shipping'],
  activeShippingMode: 'shipping',
  isPickupOnly: false,
  sendAsGiftMsg: 'For Bo',
};
const vera = {
  firstName: 'Vera',
  lastName: 'Stone',
  email: 'vera@example.com',
  phoneNumber: '3125550142',
  street: '1 Lake Shore Dr',
  city: 'Dallas',
  state: 'TX',
  isoCountryCode: 'US',
  postalCode: '75204',
};

const show = CurrentShow.LiveShow.create(liveStream as unknown as LiveStream);
let checkout: ReturnType<typeof usePreviewApplePay>;
const Product = () => {
  checkout = usePreviewApplePay(context, { show, isGuestCheckout: true, onTotalChanged: () => {} });
  return null;
};
const Stack = createStackNavigator();
const container = createNavigationContainerRef<ParamListBase>();
const Result = ({ onSeen }: Purchased) => {
  usePageViewTracking(() => void onSeen?.());
  return null;
};
const Waiting = ({ children }: PropsWithChildren) => (
  <Suspense>
    <RxAutoHangUpProviderForPage>{children}</RxAutoHangUpProviderForPage>
  </Suspense>
);
const page = () => container.getCurrentRoute();

/** Sends one request as the Apple Pay sheet does, and resolves to the response. */
const ask = (payload: ApplePayUpdate) =>
  new Promise((resolve) => {
    bridge.postToNative.mockImplementationOnce((uuid, answer) => resolve([uuid, answer]));
    for (const listener of listeners) listener({ uuid: 'question', payload } as never);
  });

const buy = () =>
  act(async () => {
    await checkout.onPromise();
    await sleep(60);
  });

beforeEach(async () => {
  jest.clearAllMocks();
  accounts.put({ uid: 'guest', claims: { isGuest: true } });
  accounts.put({ uid: 'ines' });
  documents.set('config/public_config', {});
  documents.set('profiles/guest', { firstName: 'Anonymous', lastName: 'User' });
  documents.set('privateProfiles/guest', {});
  documents.set('profiles/ines', seller);
  documents.set('stores/ines', { name: 'Kiln & Co', profile: seller });
  documents.set('liveStreams/kiln', liveStream);
  documents.set('liveStreams/kiln/listings/mug', mug);
  await window.auth.signInWithCustomToken(accounts.customToken('guest'));
  bridge.tokenizeApplePayStripe.mockResolvedValue(tokenOfTestCard('4242424242424242').id);
  render(
    <ObservableResourceHolderProvider namespace="">
      <ServiceFactoryProvider>
        <CurrentShowProvider show={show}>
          <ShowCaseNavigatorProvider>
            <NavigationContainer ref={container}>
              <Stack.Navigator
                screenOptions={{ animation: 'none', headerShown: false }}
                screenLayout={Waiting}
              >
                <Stack.Screen name="_listingDetail" component={Product} />
                <Stack.Screen name="_purchaseSuccess">
                  {({ route }) => <Result {...(route.params as Purchased)} />}
                </Stack.Screen>
              </Stack.Navigator>
            </NavigationContainer>
          </ShowCaseNavigatorProvider>
        </CurrentShowProvider>
      </ServiceFactoryProvider>
    </ObservableResourceHolderProvider>,
  );
  await act(() => sleep(60));
});
afterEach(() => act(() => window.auth.signOut()));

const { street, city, state, isoCountryCode, postalCode } = vera;
/** Requests the fees for the buyer's address, as the sheet does before the buyer can pay. */
const askForFees = () => ask({ type: 'shippingContact', street, city, state, isoCountryCode, postalCode });

test('a guest can pay for a gift in the Apple Pay sheet, which shows the fees for the address chosen there', async () => {
  let answer: unknown;
  bridge.requestApplePay.mockImplementation(async () => {
    answer = await askForFees();
    return vera;
  });
  await buy();

  expect(bridge.requestApplePay.mock.calls[0]?.[0]).toMatchObject({
    shippingType: 'shipping',
    supportsCouponCode: false,
    items: [
      { label: 'Mug', amount: 20 },
      { label: 'Kiln & Co', amount: 20 },
    ],
  });
  expect(answer).toMatchObject([
    'question',
    {
      items: [
        { label: 'Mug', amount: 20 },
        { label: 'Taxes', amount: 1.65 },
        { label: 'Shipping', amount: 5 },
        { label: 'Kiln & Co', amount: 26.65, finalized: true },
      ],
      shippingMethods: [{ id: 'shipping', label: 'via Shipping', amount: 5 }],
    },
  ]);
  expect(bridge.finalizeApplePay.mock.calls).toEqual([[true]]);
  const giftPackage = { isGiftPackage: true, giftMessage: 'For Bo' };
  expect(documents.list('orders')).toMatchObject([{ data: { giftPackage } }]);
  expect(documents.get('privateProfiles/guest')?.email).toBe('vera@example.com');
  expect(page()).toMatchObject({
    name: '_purchaseSuccess',
    params: {
      guestCheckout: { phoneNumber: '+13125550142', firstName: 'Vera', accountCreated: false },
      // The receipt offers to bundle further orders.
      openBoxInfo: { status: 'available' },
    },
  });
  expect(listeners.size).toBe(0);
});

test('closing the sheet shows no alert, but a declined card or a higher price does, and fails the payment', async () => {
  bridge.requestApplePay.mockRejectedValueOnce(Object.assign(new Error('x'), { code: 'cancelled' }));
  await buy();
  expect([alert.mock.calls, bridge.finalizeApplePay.mock.calls]).toEqual([[], []]);

  bridge.requestApplePay.mockImplementation(async () => {
    await askForFees();
    return vera;
  });
  bridge.tokenizeApplePayStripe.mockResolvedValueOnce(tokenOfTestCard('4000000000000002').id);
  await buy();
  expect(alert.mock.calls[0]?.[0]).toBe('Your card was declined.');
  expect(bridge.finalizeApplePay.mock.calls).toEqual([[false]]);

  bridge.tokenizeApplePayStripe.mockImplementation(async () => {
    documents.update('liveStreams/kiln/listings/mug', { price: 30 });
    return tokenOfTestCard('4242424242424242').id;
  });
  await buy();
  expect(alert.mock.calls[1]?.[0]).toContain('The total has changed to $32.48.');
  expect(bridge.finalizeApplePay.mock.calls).toEqual([[false], [false]]);
  expect(page()?.name).toBe('_listingDetail');
});

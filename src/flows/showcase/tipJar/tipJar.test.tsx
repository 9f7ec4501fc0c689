import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { loseResponse } from '@backend/rest/loseResponse';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert, AppState } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { nest } from '@/components/layout/nest';
import { RxAutoHangUpProviderForPage } from '@/components/navigation/RxAutoHangUpProviderForPage';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import TipJarCreatePage from './TipJarCreatePage';
import TipJarDetailPage from './TipJarDetailPage';
import { TipJarScreens } from './TipJarScreens';
import TipJarSuccessPage, { type TipJarSuccessParams } from './TipJarSuccessPage';

// After a lost response, the tip isn't found by polling, only by the next press.
jest.mock('@/services/rest/pollForAWhile', () => ({ pollForAWhile: async () => undefined }));
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/appComponents/payment/useIsApplePayAvailable', () => ({ useIsApplePayAvailable: () => true }));

// A receipt counts as read only while the app is in the foreground.
AppState.currentState = 'active';

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);
const ask = jest.spyOn(globalThis, 'fetch');
const alert = jest.spyOn(Alert, 'alert').mockImplementation();

const liveStream = { id: 'kiln', title: 'Kiln', primary: { userId: 'ines', profile: { id: 'ines' } } };
const Sheet = createStackNavigator();
const TipJarPurchasePage = TipJarScreens._tipJarPurchase.component;
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));

const sheetOf = (stream: object, pages: string[] = []) =>
  nest(
    <ObservableResourceHolderProvider namespace="" />,
    <ServiceFactoryProvider />,
    <CurrentShowProvider show={CurrentShow.LiveShow.create(stream as LiveStream)} />,
    <ShowCaseNavigatorProvider />,
    <NavigationContainer initialState={{ routes: pages.map((name) => ({ name })) }}>
      <Sheet.Navigator
        screenOptions={{ animation: 'none', headerShown: false }}
        screenLayout={({ children }) => <RxAutoHangUpProviderForPage>{children}</RxAutoHangUpProviderForPage>}
      >
        <Sheet.Screen name="_tipJarCreate" component={TipJarCreatePage} />
        <Sheet.Screen name="_tipJarDetail" component={TipJarDetailPage} />
        <Sheet.Screen name="_tipJarPurchase">
          {({ route }) => <TipJarPurchasePage {...(route.params as { quantity: number })} />}
        </Sheet.Screen>
        <Sheet.Screen name="_tipJarSuccess">
          {({ route }) => <TipJarSuccessPage {...(route.params as TipJarSuccessParams)} />}
        </Sheet.Screen>
      </Sheet.Navigator>
    </NavigationContainer>,
  );

const openSheet = async (uid: string, ...pages: string[]) => {
  accounts.put({ uid });
  documents.set('config/public_config', {});
  documents.set('privateProfiles/ann', { defaultPaymentType: 'applepay' });
  documents.set('liveStreams/kiln', liveStream);
  await window.auth.signInWithCustomToken(accounts.customToken(uid));
  render(sheetOf(liveStream, pages));
};
const open = async () => {
  documents.set('liveStreams/kiln/tips/jar', { description: 'For new glazes' });
  await openSheet('ann', '_tipJarDetail');
  await screen.findByText('For new glazes');
};
const visa = () => ({
  last4digits: '4242',
  stripePaymentMethodId: 'pm_ann',
  createdAt: window.Timestamp.now(),
});

test('a tip needs an amount and a card, even if Apple Pay is the default, and can be retried after a failure', async () => {
  await open();
  fireEvent.changeText(screen.getByLabelText('Quantity'), '');
  expect(screen.getByRole('button', { name: 'Tip $0' })).toBeDisabled();
  fireEvent.changeText(screen.getByLabelText('Quantity'), '7');
  await press('Tip $7');
  await screen.findByText('Enter Card Details');
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();

  documents.set('payments/ann/creditCards/visa', visa());
  await screen.findByText('**** 4242');
  ask.mockResolvedValueOnce(Response.json({ error: { message: 'Not now.' } }, { status: 400 }));
  await press('Confirm');
  await waitFor(() => expect(alert.mock.calls.flat()).toContain('Not now.'));
  await press('Confirm');
  await screen.findByText(/^Your tip has arrived/);
  expect(documents.list('tippingOrders')).toMatchObject([{ data: { priceComponents: { total: 7 } } }]);
});

test('retrying a tip after a lost response charges it once and says so; a later tip is a new one', async () => {
  documents.set('payments/ann/creditCards/visa', visa());
  const before = documents.list('tippingOrders').length;
  const tips = () => documents.list('tippingOrders').length - before;
  const read = () => act(() => sleep(900));
  const choose = async () => {
    await open();
    await press('Tip $1');
    await screen.findByText('**** 4242');
  };
  const tipOneDollar = async () => {
    await choose();
    await press('Confirm');
  };
  alert.mockClear();
  loseResponse('/tipping-orders');
  await tipOneDollar();
  await waitFor(() => expect(alert).toHaveBeenCalled());
  await press('Confirm');
  await screen.findByText(/^Your earlier try had gone through/);
  expect(tips()).toBe(1);
  await read();

  screen.unmount();
  await tipOneDollar();
  await screen.findByText(/^Your tip has arrived/);
  expect(tips()).toBe(2);
  await read();

  // The page closes before the response arrives, so nobody reads the result.
  screen.unmount();
  await choose();
  fireEvent.press(screen.getByText('Confirm'));
  screen.unmount();
  await waitFor(() => expect(tips()).toBe(3));
  await act(() => sleep(60));
  await tipOneDollar();
  await screen.findByText(/^Your earlier try had gone through/);
  expect(tips()).toBe(3);
});

test('the tip page closes when the show ends', async () => {
  await open();
  await press('Tip $1');
  await screen.findByText('Confirm');
  screen.rerender(sheetOf({ ...liveStream, primary: { ...liveStream.primary, status: { finished: true } } }));
  await waitFor(() => expect(screen.queryByText('Confirm')).toBeNull());
});

test('the tip page closes when another user signs in, who would tip with the previous user’s new card', async () => {
  await open();
  await press('Tip $1');
  await screen.findByText('Confirm');
  await act(() => window.auth.signInWithCustomToken(accounts.customToken('bo')));
  await waitFor(() => expect(screen.queryByText('Confirm')).toBeNull());
});

test('retrying after a lost response does not create a second tip jar', async () => {
  documents.delete('liveStreams/kiln/tips/jar');
  await openSheet('ines', '_tipJarDetail', '_tipJarCreate');
  const created = async () => {
    alert.mockClear();
    await press('Create TipJar');
    await waitFor(() => expect(alert).toHaveBeenCalled());
    return alert.mock.lastCall?.[0] === 'TipJar created successfully';
  };
  loseResponse('/tips');
  expect([await created(), await created()]).toEqual([false, true]);
  expect(documents.list('liveStreams/kiln/tips')).toHaveLength(1);
});

import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Text } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { useStoreFrontContext } from '@/appComponents/storefront/StoreFrontContext';
import type { StorefrontTabParamList } from '@/components/navigation/routes';
import { createTopTabNavigator } from '@/components/navigation/topTabs/createTopTabNavigator';
import { SellerTips } from '@/flows/ownPage/tips/SellerTips';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { ServiceFactoryContext } from '@/services/registry/ServiceFactoryProvider';
import { Timestamp } from '@/wire/values';
import { StoreFrontContextProvider } from './StoreFrontContextProvider';

const hub = createHub();
const window = provideCloud(openClient(hub));
const search = jest.fn(async (_: { createdAfter: string }) => ({ total: 2 }));
const clear = jest.fn(async () => {});
const services = {
  privateProfileService: { privateProfileApiControllerResetNewOrderMessages: clear },
  searchService: { searchApiControllerSearchSellerOrders: search },
  storeService: { storeApiControllerGetQuorviaShopKesLinkToken: async () => ({ token: 'token' }) },
} as never;

const Home = () => {
  const context = useStoreFrontContext();
  return (
    <>
      <Text onPress={() => void context?.checkNewOrder()}>Come back</Text>
      <Text onPress={() => void context?.resetNewOrderCount()}>Look at the orders</Text>
      {context && <SellerTips {...context} />}
    </>
  );
};
const Tab = createTopTabNavigator<StorefrontTabParamList>();
const App = () => (
  <ObservableResourceHolderProvider namespace="">
    <ServiceFactoryContext value={services}>
      <Suspense>
        <StoreFrontContextProvider>
          <NavigationContainer>
            <Tab.Navigator tabBar={() => null}>
              <Tab.Screen name="home" component={Home} />
              <Tab.Screen name="orders">{() => <Text>All orders</Text>}</Tab.Screen>
            </Tab.Navigator>
          </NavigationContainer>
        </StoreFrontContextProvider>
      </Suspense>
    </ServiceFactoryContext>
  </ObservableResourceHolderProvider>
);
const press = (target: ReactTestInstance) =>
  act(async () => {
    fireEvent.press(target);
    await sleep(30);
  });
const comeBack = () => press(screen.getByText('Come back'));

test('a seller is notified of new orders, and again only if their number has changed', async () => {
  const lastLook = '2026-03-01T00:00:00.000Z';
  hub.documents.set('privateProfiles/ines', {
    startDateToCountNewOrders: Timestamp.fromMillis(Date.parse(lastLook)),
  });
  await window.auth.signInWithCustomToken(hub.accounts.customToken('ines'));
  render(<App />);
  await screen.findByText('Come back');
  await comeBack();
  await screen.findByText('You have 2 new orders');
  expect(search.mock.calls.map(([{ createdAfter }]) => createdAfter)).toEqual([lastLook]);

  await press(screen.getByLabelText('Close'));
  await comeBack();
  expect(screen.queryByText(/new orders/)).toBeNull();
  search.mockResolvedValue({ total: 3 });
  await comeBack();
  await press(screen.getByText('You have 3 new orders'));
  await screen.findByText('All orders');
});

test('after the seller has seen the orders, new ones are counted only once the profile has the updated date', async () => {
  render(<App />);
  await press(await screen.findByText('Look at the orders'));
  expect(clear).toHaveBeenCalledTimes(1);
  search.mockClear();
  await comeBack();
  const now = Timestamp.now();
  await act(async () => {
    hub.documents.set('privateProfiles/ines', { startDateToCountNewOrders: now });
    await sleep(30);
  });
  expect(search.mock.calls.map(([{ createdAfter }]) => createdAfter)).toEqual([now.toDate().toISOString()]);
});

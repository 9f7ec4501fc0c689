/*
 * Checks when a seller's new orders count as seen, by running the real orders tab and its context
 * against a test hub. Each test mounts the page, adds orders to the hub and switches tabs, then
 * looks at the seller's private profile or at the number on the screen. The hub and the signed-in
 * seller are shared by the tests, so documents written in one are still there in the next.
 */
import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { AppState } from 'react-native';
import type { StorefrontTabParamList } from '@/components/navigation/routes';
import { createTopTabNavigator } from '@/components/navigation/topTabs/createTopTabNavigator';
import { StoreFrontContextProvider } from '@/flows/ownPage/storefront/StoreFrontContextProvider';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { Timestamp } from '@/wire/values';
import StorefrontOrdersTabContent from './OrdersTabContent';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
// The panel draws nothing, so a number found on the screen can't come from the list of orders.
jest.mock('@/flows/orders/panel/OrderPanel', () => ({ OrderPanel: () => null }));
AppState.currentState = 'active';

const hub = createHub();
routeFetchToHub(hub);
const Tab = createTopTabNavigator<StorefrontTabParamList>();
const navigation = createNavigationContainerRef<StorefrontTabParamList>();

/**
 * Each call needs a new id, since the hub keeps the orders of earlier tests. The wait gives the
 * app time to react to the order before the test goes on.
 */
const sell = (id: string) =>
  act(async () => {
    hub.documents.set(`orders/${id}`, {
      sellerId: 'ines',
      buyerId: 'bo',
      buyer: {},
      seller: {},
      listingSnapshot: {},
      createdAt: Timestamp.now(),
    });
    await sleep(1200);
  });
/**
 * Going from "orders" to "home" blurs the orders tab, and that is when it may mark orders as seen.
 */
const go = (tab: 'home' | 'orders') =>
  act(async () => {
    navigation.navigate(tab);
    await sleep(100);
  });

// The documents must exist before the client signs in as their owner.
beforeAll(async () => {
  hub.accounts.put({ uid: 'ines' });
  hub.documents.set('profiles/ines', { firstName: 'Ines' });
  hub.documents.set('stores/ines', { name: 'Kiln' });
  hub.documents.set('privateProfiles/ines', {});
  provideCloud(await openSignedIn(hub, 'ines'));
});
const openOrders = async () => {
  render(
    <ServiceFactoryProvider>
      <Suspense>
        <StoreFrontContextProvider>
          <NavigationContainer ref={navigation}>
            <Tab.Navigator tabBar={() => null} initialRouteName="orders">
              <Tab.Screen name="home">{() => null}</Tab.Screen>
              <Tab.Screen name="orders" component={StorefrontOrdersTabContent} />
            </Tab.Navigator>
          </NavigationContainer>
        </StoreFrontContextProvider>
      </Suspense>
    </ServiceFactoryProvider>,
  );
  // The shipping speed reads "--" until the metrics arrive, and they are requested only after the
  // list has loaded or failed. "N/A" therefore shows that both steps are over, even in the test
  // where the list fails.
  await screen.findByText('N/A');
  await act(() => sleep(100));
};

/**
 * Fails the search for orders only; other requests go on to the hub. The current `fetch` is kept
 * before the spy replaces it, or the mock would call itself. The caller has to restore it.
 */
const loseLine = () => {
  const answer = globalThis.fetch;
  return jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation((address, options) =>
      String(address).includes('orders:search')
        ? Promise.reject(new Error('No line'))
        : answer(address, options),
    );
};

// Compares with the empty document from `beforeAll`, so it has to run before a test that marks
// orders as seen.
test('new orders are not marked as seen if the list fails to load', async () => {
  const request = loseLine();
  await openOrders();
  await go('home');
  expect(hub.documents.get('privateProfiles/ines')).toEqual({});
  request.mockRestore();
});

test('an order that is missing in the list because a refresh failed is not marked as seen', async () => {
  await sell('1');
  await openOrders();
  await go('home');
  // Read after the first visit, which may mark order 1 as seen. From here on the refresh fails, so
  // leaving the tab with order 2 unlisted must change nothing.
  const before = hub.documents.get('privateProfiles/ines');
  const request = loseLine();
  await go('orders');
  await sell('2');
  await go('home');
  expect(hub.documents.get('privateProfiles/ines')).toEqual(before);
  request.mockRestore();
});

// Order 3 raises the count from 0 to 1 while the list is open. Leaving resets it, so the 1 is gone
// on return.
test('an order that arrives while the list is open counts as new until the seller leaves it', async () => {
  await openOrders();
  await sell('3');
  await screen.findByText('1');
  await go('home');
  await go('orders');
  expect(screen.queryByText('1')).toBeNull();
});

import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { provideCloud, timeStampFromDate } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { useCurrentUserId } from '@/services/session/useCurrentUserId';
import { useOrderListAsyncPagination } from './useOrderListAsyncPagination';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const Stack = createStackNavigator();
const OnPage = ({ children }: PropsWithChildren) => (
  <ServiceFactoryProvider>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="orders">{() => children}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  </ServiceFactoryProvider>
);

const hub = createHub();
const { auth } = provideCloud(openClient(hub));
routeFetchToHub(hub);
const signIn = (uid: string) => act(() => auth.signInWithCustomToken(hub.accounts.customToken(uid)));
const order = (buyerId: string) => ({
  buyerId,
  listingSnapshot: {},
  buyer: {},
  seller: {},
  createdAt: timeStampFromDate(new Date()),
});
const listeners = new Set<(state: AppStateStatus) => void>();
jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
  listeners.add(listener);
  return { remove: () => listeners.delete(listener) };
});
const turn = (state: AppStateStatus) =>
  act(() => {
    AppState.currentState = state;
    for (const tell of [...listeners]) tell(state);
  });
AppState.currentState = 'active';

const open = () => {
  const { result } = renderHook(
    () => useOrderListAsyncPagination({ mode: 'purchased', buyerId: useCurrentUserId(), origin: 'a test' }),
    { wrapper: OnPage },
  );
  const shows = (ids: string[]) =>
    waitFor(
      () => expect(result.current).toMatchObject({ isFirstLoad: false, data: ids.map((id) => ({ id })) }),
      {
        timeout: 3000,
      },
    );
  return shows;
};

test('an open order list shows the orders of the user who signs in, and none after the sign-out', async () => {
  const shows = open();
  await shows([]);
  for (const uid of ['ann', 'bo']) {
    hub.accounts.put({ uid });
    hub.documents.set(`orders/of-${uid}`, order(uid));
    await signIn(uid);
    await shows([`of-${uid}`]);
  }
  await act(() => auth.signOut());
  await shows([]);
});

test('a new order appears even if the app is inactive for a moment when it arrives', async () => {
  hub.accounts.put({ uid: 'cleo' });
  await signIn('cleo');
  const shows = open();
  await shows([]);
  await act(async () => hub.documents.set('orders/new', order('cleo')));
  turn('inactive');
  turn('active');
  await shows(['new']);
});

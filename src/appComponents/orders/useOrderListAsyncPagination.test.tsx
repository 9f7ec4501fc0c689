import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { answerFetch } from '@backend/rest/answerFetch';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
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

test('whoever signs in on the page gets their own orders, and nobody else does', async () => {
  const hub = createHub();
  const { auth } = provideCloud(openClient(hub));
  answerFetch(hub);
  const order = { listingSnapshot: {}, buyer: {}, seller: {}, createdAt: timeStampFromDate(new Date()) };
  for (const uid of ['ann', 'bo']) {
    hub.accounts.put({ uid });
    hub.documents.set(`orders/of-${uid}`, { ...order, buyerId: uid });
  }
  const { result } = renderHook(
    () => useOrderListAsyncPagination({ mode: 'purchased', buyerId: useCurrentUserId(), origin: 'a test' }),
    { wrapper: OnPage },
  );
  const shown = () => result.current.data.map(({ id }) => id);
  await waitFor(() => expect(result.current.isFirstLoad).toBe(false));
  for (const uid of ['ann', 'bo']) {
    await act(() => auth.signInWithCustomToken(hub.accounts.customToken(uid)));
    await waitFor(() => expect(shown()).toEqual([`of-${uid}`]));
  }
  await act(() => auth.signOut());
  await waitFor(() => expect(shown()).toEqual([]));
});

import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { Suspense } from 'react';
import { Dimensions, FlatList, StyleSheet } from 'react-native';
import { ResponsiveContextProvider } from '@/components/layout/ResponsiveContextProvider';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { Timestamp } from '@/wire/values';
import { MyCollectionList } from './MyCollectionList';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

test('the rows are as high as the list’s `getItemLayout` says, also with a large font', async () => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 375, height: 800, scale: 2, fontScale: 1.5 });
  const hub = createHub();
  routeFetchToHub(hub);
  hub.accounts.put({ uid: 'ada' });
  hub.documents.set('profiles/ada', { firstName: 'Ada' });
  hub.documents.set('orders/bowl', {
    ...{ buyerId: 'ada', sellerId: 'ines', listingId: 'bowl', status: 'open', quantity: 1 },
    ...{ listingSnapshot: { name: 'Bowl of brown clay from the old kiln' }, createdAt: Timestamp.now() },
  });
  provideCloud(await openSignedIn(hub, 'ada'));
  render(
    <ServiceFactoryProvider>
      <NavigationContainer>
        <ResponsiveContextProvider>
          <Suspense>
            <MyCollectionList />
          </Suspense>
        </ResponsiveContextProvider>
      </NavigationContainer>
    </ServiceFactoryProvider>,
  );
  const cell = StyleSheet.flatten((await screen.findByRole('link')).props.style);
  const { length } = screen.UNSAFE_getByType(FlatList).props.getItemLayout?.([], 1) ?? {};
  expect(cell.minHeight).toBe(length);
  // The height of a picture (three fit side by side), a gap, and two lines of text at 16 points.
  expect(length).toBeCloseTo((375 - 16) / 3 + 4 + 2 * 16 * 1.5);
});

import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType, Suspense } from 'react';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { StorefrontCustomerReviewList } from './clips/storefrontVideoLists';
import { MyCollectionList } from './collections/MyCollectionList';
import StorefrontOrdersTabContent from './orders/OrdersTabContent';
import { MyFollows } from './sections/MyFollows';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/components/playback/Video', () => ({ Video: () => null }));
jest.spyOn(console, 'error').mockImplementation();

const hub = createHub();
routeFetchToHub(hub);
const answer = globalThis.fetch;
const NOTHING = "There's nothing here right now";

beforeAll(async () => {
  hub.accounts.put({ uid: 'ines' });
  hub.documents.set('profiles/ines', { firstName: 'Ines' });
  hub.documents.set('stores/ines', { name: 'Kiln' });
  provideCloud(await openSignedIn(hub, 'ines'));
});

const open = (List: ComponentType) =>
  render(
    <ServiceFactoryProvider>
      <NavigationContainer>
        <Suspense>
          <List />
        </Suspense>
      </NavigationContainer>
    </ServiceFactoryProvider>,
  );

test.each<[string, ComponentType]>([
  ['collections', MyCollectionList],
  ['follows', () => <MyFollows type="followings" />],
  ['orders', StorefrontOrdersTabContent],
  ['videos', () => <StorefrontCustomerReviewList uid="ines" active />],
])('a failed request for %s shows "Retry" instead of an empty list', async (_, List) => {
  globalThis.fetch = jest.fn(() => Promise.reject(new Error('offline')));
  open(List);
  await waitFor(() => expect(globalThis.fetch).toHaveBeenCalled());
  await act(() => sleep(50));
  expect(screen.queryByText(NOTHING)).toBeNull();
  globalThis.fetch = answer;
  fireEvent.press(await screen.findByText('Retry'));
  await act(() => sleep(50));
  expect(screen.queryByText('Retry')).toBeNull();
  screen.getByText(NOTHING);
  // "Retry" also loads the figures above a seller's orders, which had failed too.
  expect(screen.queryByText('--')).toBeNull();
});

test('the figures above the orders load even if the orders themselves fail', async () => {
  globalThis.fetch = async (...request) => {
    if (String(request[0]).includes('/orders')) throw new Error('offline');
    return answer(...request);
  };
  open(StorefrontOrdersTabContent);
  await screen.findByText('Retry');
  await waitFor(() => expect(screen.queryByText('--')).toBeNull());
  globalThis.fetch = answer;
});

import * as accessRules from '@backend/accessRules';
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';
import type { RootStackParamList } from '@/components/navigation/routes';
import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import StoreListingDetailPageContent from './StoreListingDetailPageContent';
import { readStoreListingParams, type StoreListingParams } from './StoreListingParams';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
const mayRead = jest.spyOn(accessRules, 'mayReadDocument');
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const hub = createHub();
const { documents } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);

const Root = createStackNavigator<RootStackParamList>();
const container = createNavigationContainerRef<RootStackParamList>();
const Home = () => null;
const Page = wrapNavigatorScreen(StoreListingDetailPageContent, { headerShown: false });
const open = (params: Partial<StoreListingParams> = {}) =>
  render(
    <ObservableResourceHolderProvider namespace="">
      <ServiceFactoryProvider>
        <NavigationContainer ref={container}>
          <Root.Navigator initialRouteName="storeListingDetail">
            <Root.Screen name="home" component={Home} />
            <Root.Screen
              name="storeListingDetail"
              component={Page}
              initialParams={{ storeId: 'ines', listingId: 'mug', ...params }}
            />
          </Root.Navigator>
        </NavigationContainer>
      </ServiceFactoryProvider>
    </ObservableResourceHolderProvider>,
  );
/** Waits until the page is open, and a little longer: the page's last updates must happen inside `act` too. */
const pageIs = (name: string) =>
  act(async () => {
    while (container.getCurrentRoute()?.name !== name) await sleep(10);
    await sleep(30);
  });

beforeEach(() => {
  documents.set('config/public_config', {});
  documents.set('profiles/ines', { storeFrontName: 'Kiln & Co' });
  documents.set('stores/ines', { name: 'Kiln & Co' });
  documents.set('stores/ines/publicListings/mug', { name: 'Mug', price: 28, quantity: 3 });
  alert.mockClear();
});

test('the server’s listing replaces the one passed in the params', async () => {
  open({ listing: { id: 'mug', name: 'Mug of last year', price: 20, nonPurchasable: true } });
  await screen.findByText('Mug');
  expect(screen.getByText('$28.00')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Buy Now' })).toBeTruthy();
  expect(await screen.findByText('Kiln & Co')).toBeTruthy();
});

test('a deleted product redirects home with an alert, unless it was opened as no longer for sale', async () => {
  const listing = { id: 'old', name: 'Old mug', price: 20 };
  const { unmount } = open({ listingId: 'old', listing });
  await pageIs('home');
  expect(alert.mock.calls[0]?.[0]).toBe('The product does not exist or inaccessible right now!');
  unmount();
  alert.mockClear();
  open({ listingId: 'old', listing: { ...listing, nonPurchasable: true } });
  await screen.findByText('This product is unavailable for purchase.');
  expect(screen.getByText('Old mug')).toBeTruthy();
  expect(alert).not.toHaveBeenCalled();
});

test('a refused read shows an alert and closes the page', async () => {
  mayRead.mockReturnValue(false);
  open();
  await pageIs('home');
  expect(alert.mock.calls[0]?.[0]).toMatch(
    /^An error occurred while loading the product. Please try again later. \n\S+/,
  );
  mayRead.mockRestore();
});

test('a page that was opened without a connection has a way out, and shows the product once there is one', async () => {
  window.transport.cut();
  open();
  await act(() => sleep(100));
  expect(screen.getByRole('button', { name: 'Back' })).toBeTruthy();
  expect(alert).not.toHaveBeenCalled();
  await act(async () => window.transport.mend());
  await screen.findByText('$28.00');
});

test('a buyer who comes back after a refused order sees the current price', async () => {
  open();
  await screen.findByText('$28.00');
  act(() => container.dispatch(StackActions.push('_purchaseFailed', { error: 'The price has changed.' })));
  await screen.findByText('The price has changed.');
  documents.update('stores/ines/publicListings/mug', { price: 30 });
  await act(async () => container.goBack());
  await screen.findByText('$30.00');
});

test('strings from a URL are not accepted as objects or callbacks', () => {
  const address = { storeId: 'a', listingId: 'b', listing: 'x', source: 'y', onPageViewed: 'z' };
  expect(readStoreListingParams(address as unknown as StoreListingParams)).toMatchObject({
    listing: undefined,
    screenParams: { showSellerInfo: true },
  });
  expect(Object.keys(readStoreListingParams(address as unknown as StoreListingParams).screenParams)).toEqual([
    'showSellerInfo',
  ]);
});

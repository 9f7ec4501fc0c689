import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { CurrentShowProvider } from '@/appComponents/currentShow/CurrentShowProvider';
import { ShowCaseNavigatorProvider } from '@/appComponents/showSheet/ShowCaseNavigatorProvider';
import { sampleAddress } from '@/domain/address/sampleAddress';
import type { Listing } from '@/domain/listing/Listing';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { Store } from '@/domain/show/Store';
import { ListingDetailScreens } from '@/flows/pdp/ListingDetailScreens';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { whileStorageClears } from '@/services/identity/storageCleared';
import { ObservableResourceHolderProvider } from '@/services/observables/ObservableResourceHolderProvider';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
// React Navigation warns about the callbacks in the route params.
jest.spyOn(console, 'warn').mockImplementation();
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});

const hub = createHub();
const { documents, accounts } = hub;
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);
const signInAs = (uid: string) => window.auth.signInWithCustomToken(accounts.customToken(uid));

const bag: Listing = {
  id: 'bag',
  name: 'Canvas Bag',
  sellerId: 'ines',
  price: -1,
  skuAttributes: { color: 'Colour', size: 'Size' },
  variants: [
    { id: 'red-s', price: 10, quantity: 2, skuAttributes: { color: 'Red', size: 'S' } },
    { id: 'red-m', price: 10, quantity: 0, skuAttributes: { color: 'Red', size: 'M' } },
    { id: 'blue-m', price: 12, quantity: 9, skuAttributes: { color: 'Blue', size: 'M' } },
  ],
};
const seller = { id: 'ines', firstName: 'Ines', storeFrontName: 'Kiln & Co' };
const storefront = CurrentShow.Seller.create(seller, { id: 'ines', name: 'Kiln & Co' } as Store);
const liveStream = {
  id: 'kiln',
  title: 'Kiln',
  primary: { userId: 'ines', profile: seller, status: { initialized: true } },
} as unknown as LiveStream;

const Stack = createStackNavigator();
const container = createNavigationContainerRef();
const Nothing = () => null;
const open = async (listing: Listing, show: CurrentShow = storefront) => {
  const view = render(
    <ObservableResourceHolderProvider namespace="">
      <ServiceFactoryProvider>
        <CurrentShowProvider show={show}>
          <ShowCaseNavigatorProvider>
            <NavigationContainer ref={container}>
              <Stack.Navigator>
                <Stack.Screen
                  name="_listingDetail"
                  component={ListingDetailScreens._listingDetail}
                  initialParams={{ listing }}
                />
                {['_purchase', '_purchaseFailed', '_startAuctionPreview'].map((name) => (
                  <Stack.Screen key={name} name={name} component={Nothing} />
                ))}
              </Stack.Navigator>
            </NavigationContainer>
          </ShowCaseNavigatorProvider>
        </CurrentShowProvider>
      </ServiceFactoryProvider>
    </ObservableResourceHolderProvider>,
  );
  await screen.findByText('Sold By:');
  return view;
};
const press = (text: string) => act(async () => fireEvent.press(screen.getByText(text)));
const route = () => container.getCurrentRoute() as { name: string; params?: object } | undefined;
/** Waits until the page is open, and a little longer: the page's last updates must happen inside `act` too. */
const routeIs = (name: string) =>
  act(async () => {
    while (route()?.name !== name) await sleep(10);
    await sleep(30);
  });
const params = () => route()?.params;
const isDead = (title: string) =>
  screen.getByRole('button', { name: title }).props.accessibilityState?.disabled;

beforeEach(() => {
  accounts.put({ uid: 'ann' });
  accounts.put({ uid: 'ines' });
  documents.set('config/public_config', { pdp: { hide_single_variant: true } });
  documents.set('profiles/ann', { firstName: 'Ann' });
  documents.set('profiles/ines', seller);
  documents.set('privateProfiles/ann', { defaultAddress: sampleAddress });
  documents.set('stores/ines', { name: 'Kiln & Co' });
  documents.set('liveStreams/kiln/listings/bag', { ...bag });
  jest.clearAllMocks();
});
afterEach(() => act(() => window.auth.signOut()));

test('a buyer is told to select a variant and a quantity before the checkout opens', async () => {
  await signInAs('ann');
  await open(bag);
  expect(screen.getByText('$10.00 - $12.00')).toBeTruthy();
  expect(screen.queryByLabelText('Quantity')).toBeNull();
  await press('Buy Now');
  expect(screen.getByText('Select a variant')).toBeTruthy();

  await press('Red');
  await press('S');
  expect(screen.queryByText('Select a variant')).toBeNull();
  expect(screen.getByText('$10.00')).toBeTruthy();
  await press('S');
  expect(screen.getByText('Select a variant')).toBeTruthy();
  await press('S');

  fireEvent.changeText(screen.getByLabelText('Quantity'), '');
  await press('Buy Now');
  expect(alert.mock.calls[0]?.[0]).toBe('Please select the quantity to continue!');
  fireEvent.changeText(screen.getByLabelText('Quantity'), '7');
  const buyNow = screen.getByRole('button', { name: 'Buy Now' });
  await press('Buy Now');
  await routeIs('_purchase');
  expect(params()).toMatchObject({
    context: {
      storeId: 'ines',
      storeName: 'Kiln & Co',
      variantId: 'red-s',
      quantity: 2,
      shippingAddress: sampleAddress,
      shippingModes: ['shipping'],
    },
  });

  // While the checkout slides in, a second press still hits the button beneath it.
  await act(async () => {
    buyNow.props.onClick({ nativeEvent: {} });
    await sleep(300);
  });
  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['_listingDetail', '_purchase']);
});

test('a buyer whose size is removed from the show can choose the only one that is left', async () => {
  const size = (name: string) => ({ id: name, name, price: 10, quantity: 2 });
  const shoe = { ...bag, skuAttributes: undefined, variants: [size('US 9'), size('US 11')] };
  documents.set('liveStreams/kiln/listings/bag', shoe);
  await signInAs('ann');
  await open(shoe, CurrentShow.LiveShow.create(liveStream));
  await press('US 9');
  await act(async () => {
    documents.update('liveStreams/kiln/listings/bag', { variants: [size('US 11')] });
    await sleep(50);
  });
  await press('Buy Now');
  expect(screen.getByText('Select a variant')).toBeTruthy();
  await press('US 11');
  expect(screen.getByRole('radio', { checked: true })).toBeTruthy();
  await press('Buy Now');
  await routeIs('_purchase');
  expect(params()).toMatchObject({ context: { variantId: 'US 11' } });
});

test('a buyer who has not chosen a size yet still sees the last one that is left', async () => {
  const size = (name: string) => ({ id: name, name, price: 10, quantity: 2 });
  const shoe = { ...bag, skuAttributes: undefined, variants: [size('US 9'), size('US 11')] };
  documents.set('liveStreams/kiln/listings/bag', shoe);
  await signInAs('ann');
  await open(shoe, CurrentShow.LiveShow.create(liveStream));
  await act(async () => {
    documents.update('liveStreams/kiln/listings/bag', { variants: [size('US 11')] });
    await sleep(50);
  });
  expect(screen.queryByText('US 9')).toBeNull();
  expect(screen.getByText('US 11')).toBeTruthy();
});

test.each([
  ['are removed', () => bag.variants?.slice(1)],
  ['sell out', () => bag.variants?.map((one) => (one.id === 'red-s' ? { ...one, quantity: 0 } : one))],
])('a buyer whose colour and size %s can choose the others', async (_, variants) => {
  await signInAs('ann');
  await open(bag, CurrentShow.LiveShow.create(liveStream));
  await press('Red');
  await press('S');
  await act(async () => {
    documents.update('liveStreams/kiln/listings/bag', { variants: variants() });
    await sleep(50);
  });
  await press('Blue');
  await press('M');
  expect(screen.getByText('$12.00')).toBeTruthy();
});

test('a visitor buys as the same guest until the page closes, which signs the guest out', async () => {
  const vase = { ...bag, variants: undefined, price: 10, quantity: 4 };
  const { unmount } = await open(vase);
  expect(screen.getByText('Login for Faster Checkout (Optional)')).toBeTruthy();
  await press('Buy Now');
  await routeIs('_purchase');
  const guest = window.auth.currentUser?.uid ?? '';
  expect(accounts.get(guest)?.claims).toMatchObject({ isGuest: true });
  expect(params()).toMatchObject({ context: { shippingAddress: undefined, paymentMethod: undefined } });

  await act(async () => container.goBack());
  await press('Buy Now');
  await routeIs('_purchase');
  expect(window.auth.currentUser?.uid).toBe(guest);

  // The visitor buys something else while the sign-out is still running.
  let letGo = () => {};
  whileStorageClears(new Promise<void>((resolve) => (letGo = resolve)));
  unmount();
  const next = await open(vase);
  const buying = press('Buy Now');
  letGo();
  await buying;
  await routeIs('_purchase');
  expect([guest, undefined]).not.toContain(window.auth.currentUser?.uid);
  next.unmount();
  await waitFor(() => expect(window.auth.currentUser).toBeNull());
});

test('an error that prevents a purchase opens the failure page', async () => {
  await signInAs('ann');
  documents.delete('stores/ines');
  await open({ ...bag, variants: undefined, price: 10, quantity: 4 });
  await press('Buy Now');
  await routeIs('_purchaseFailed');
  expect(params()).toMatchObject({ error: { message: expect.stringContaining('no such store') } });
});

test('the buttons update when the listing in the live show sells out or is removed', async () => {
  await signInAs('ann');
  await open(bag, CurrentShow.LiveShow.create(liveStream));
  await press('Blue');
  await press('M');
  expect(isDead('Buy Now')).toBeFalsy();
  const variants = bag.variants?.map((variant) => ({ ...variant, quantity: 0 }));
  await act(async () => documents.update('liveStreams/kiln/listings/bag', { variants }));
  await screen.findByText('SOLD OUT');
  expect(isDead('Buy Now')).toBe(true);

  await act(async () => documents.set('liveStreams/kiln/listings/bag', { ...bag }));
  await waitFor(() => expect(isDead('Buy Now')).toBeFalsy());
  expect(screen.getByLabelText('Report')).toBeTruthy();
  await act(async () => documents.delete('liveStreams/kiln/listings/bag'));
  await waitFor(() => expect(isDead('Buy Now')).toBe(true));
  expect(screen.queryByLabelText('Report')).toBeNull();
});

test('the host can auction a product, and viewers can’t buy it once the show is over', async () => {
  await signInAs('ines');
  const vase = { id: 'bag', price: 10, quantity: 1 };
  documents.set('liveStreams/kiln/listings/bag', vase);
  const { unmount } = await open(vase, CurrentShow.LiveShow.create(liveStream));
  await press('Auction');
  await routeIs('_startAuctionPreview');
  unmount();
  await signInAs('ann');
  const { primary } = liveStream;
  const over = { ...liveStream, primary: { ...primary, status: { finished: true } } };
  await open(bag, CurrentShow.LiveShow.create(over));
  expect(isDead('Show is Over')).toBe(true);
});

test('a product that is no longer for sale has no "Buy Now" or "Report" button', async () => {
  await open({ ...bag, nonPurchasable: true });
  expect(screen.getByText('This product is unavailable for purchase.')).toBeTruthy();
  expect(screen.getByText('SOLD OUT')).toBeTruthy();
  expect([screen.queryByText('Buy Now'), screen.queryByLabelText('Report')]).toEqual([null, null]);
});

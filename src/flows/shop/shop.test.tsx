import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, renderHook, renderHookAsync, screen } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
import { Dimensions, Text } from 'react-native';
import { GlobalSearchContextProvider } from '@/appComponents/search/GlobalSearchContext';
import { AppLayoutProvider } from '@/components/layout/AppLayoutContext';
import { ResponsiveContextProvider } from '@/components/layout/ResponsiveContextProvider';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { mockPaginationState } from '@/services/paging/mockPaginationState';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { GlobalShoppingContextProvider } from './GlobalShoppingContext';
import { useListingFreeShippingStatus } from './grid/useListingFreeShippingStatus';
import { useProductListLayout } from './grid/useProductListLayout';
import { useSearchProducts } from './grid/useSearchProducts';
import { ShopGrid } from './page/ShopGrid';
import { ShoppingContextProvider } from './ShoppingContext';
import ShopSearchPageContent from './search/ShopSearchPageContent';
import { kProductSearchSortOptions } from './sort/kProductSearchSortOptions';
import ShopSearchSettingsPageContent from './sort/ShopSearchSettingsPageContent';
import { useGlobalShoppingContext } from './useGlobalShoppingContext';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const { documents, accounts } = hub;
const cloud = provideCloud(openClient(hub));
routeFetchToHub(hub);
const answer = globalThis.fetch;
const asked: string[] = [];
/** Delays responses: a part of the request's URL, and the delay in milliseconds. */
const delays: Record<string, number> = {};
globalThis.fetch = async (input, init) => {
  const address = decodeURIComponent(String(input));
  asked.push(address);
  const delay = Object.entries(delays).find(([part]) => address.includes(part))?.[1];
  if (delay) await sleep(delay);
  return answer(input, init);
};
const after = (work: () => unknown, pause = 30) =>
  act(async () => {
    await work();
    await sleep(pause);
  });
const resize = (width: number) => {
  const window = { width, height: 844, scale: 2, fontScale: 1 };
  act(() => Dimensions.set({ window, screen: window }));
};
const App = ({ children }: PropsWithChildren) => (
  <ServiceFactoryProvider>
    <ResponsiveContextProvider>
      <AppLayoutProvider>{children}</AppLayoutProvider>
    </ResponsiveContextProvider>
  </ServiceFactoryProvider>
);
const Stack = createStackNavigator();
const openPage = (page: () => React.JSX.Element) =>
  render(
    <App>
      <NavigationContainer initialState={{ routes: [{ name: 'shop' }, { name: 'page' }] }}>
        <Stack.Navigator screenOptions={{ animation: 'none' }}>
          <Stack.Screen name="shop">{() => <Text>{'The shop'}</Text>}</Stack.Screen>
          <Stack.Screen name="page">{page}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </App>,
  );

test.each([
  [320, 1],
  [390, 2],
  [700, 3],
  [1000, 4],
  [1440, 6],
  [2600, 6],
])('in a window of width %i, the grid has %i columns that fit into it', (width, numColumns) => {
  const { result } = renderHook(useProductListLayout, { wrapper: App });
  resize(width);
  const { cellWidth, cellMargin, containerPadding, containerWidth } = result.current;
  expect(result.current.numColumns).toBe(numColumns);
  const used = numColumns * (cellWidth + 2 * cellMargin) + 2 * containerPadding;
  expect(Math.abs(containerWidth - used)).toBeLessThanOrEqual(numColumns);
});

test('the store’s shipping fee is requested only if the product does not specify one, and once per store', async () => {
  documents.set('stores/ines', { shippingFee: 0 });
  documents.set('stores/theo', { shippingFee: 4 });
  const statusOf = async (product: Partial<ProductItem>) => {
    asked.length = 0;
    const item = { sellerId: 'ines', ...product };
    const { result, unmount } = renderHook(() => useListingFreeShippingStatus(item), { wrapper: App });
    await after(() => {});
    unmount();
    return [Boolean(result.current.isFreeShipping), asked.length];
  };
  expect(await statusOf({})).toEqual([false, 0]);
  accounts.put({ uid: 'ann' });
  await after(() => cloud.auth.signInWithCustomToken(accounts.customToken('ann')));
  expect(await statusOf({ shippingFee: 0 })).toEqual([true, 0]);
  expect(await statusOf({ shippingFee: 4.99 })).toEqual([false, 0]);
  expect(await statusOf({ dropshipDetails: {} })).toEqual([false, 0]);
  expect(await statusOf({})).toEqual([true, 1]);
  expect(await statusOf({})).toEqual([true, 0]);
  expect(await statusOf({ sellerId: 'theo' })).toEqual([false, 1]);
});

const Shop = ({ children }: PropsWithChildren) => (
  <App>
    <NavigationContainer>
      <GlobalSearchContextProvider>
        <GlobalShoppingContextProvider>
          <Suspense>
            <ShoppingContextProvider>{children}</ShoppingContextProvider>
          </Suspense>
        </GlobalShoppingContextProvider>
      </GlobalSearchContextProvider>
    </NavigationContainer>
  </App>
);
const useShop = (page: { limit: number }) => ({ ...useGlobalShoppingContext(), ...useSearchProducts(page) });

test('a list skips no product after the window is widened, and the next search uses the new page size', async () => {
  const ids = [...'abcdefg'];
  for (const id of ids)
    documents.set(`stores/theo/publicListings/${id}`, { name: `Plate ${id}`, quantity: 1 });
  const { result, rerenderAsync } = await renderHookAsync(useShop, {
    wrapper: Shop,
    initialProps: { limit: 2 },
  });
  await after(() => {});
  await rerenderAsync({ limit: 3 });
  for (const _ of ids) await after(() => result.current.loadMore(), 0);
  expect(result.current.data.map(({ id }) => id).sort()).toEqual(ids);

  await after(() => result.current.updateQuery('plate'));
  await after(() => {});
  expect(result.current.data).toHaveLength(3);
});

test('after a further page fails to load, "Retry" requests it again', () => {
  const loadMore = jest.fn();
  const failed = { hasMore: true, error: new Error('offline'), loadMore };
  const products = mockPaginationState<ProductItem>(
    [{ id: 'plate', listingId: 'plate', sellerId: 'ines' }],
    failed,
  );
  openPage(() => <ShopGrid products={products} query="" />);
  fireEvent.press(screen.getByText('Retry'));
  expect(loadMore).toHaveBeenCalledTimes(1);
});

const sortOf = (wanted: string) => kProductSearchSortOptions.find(({ key }) => key === wanted)?.value;

test('the sort sheet lists the visible options, and returns the selected one only on "Apply"', async () => {
  const onConfirm = jest.fn();
  openPage(() => (
    <ShopSearchSettingsPageContent sortInfo={sortOf('high-to-low-price')} onConfirm={onConfirm} />
  ));
  expect(screen.getAllByRole('radio')).toHaveLength(5);
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('Price High to Low');
  fireEvent.press(screen.getByText('Price Low to High'));
  expect(onConfirm).not.toHaveBeenCalled();
  await after(() => fireEvent.press(screen.getByText('Apply')));
  expect(onConfirm.mock.calls).toEqual([[sortOf('lower-to-higher-price')]]);
  expect(screen.getByText('The shop')).toBeOnTheScreen();
});

test.each(['Search', 'Close'])('after the search text is cleared, "%s" resets the search', async (button) => {
  const onSearch = jest.fn();
  openPage(() => <ShopSearchPageContent query="mug" onSearch={onSearch} />);
  fireEvent.press(screen.getByLabelText('Clear'));
  await after(() => fireEvent.press(screen.getByRole('button', { name: button })));
  expect(onSearch.mock.calls).toEqual([['']]);
});

test('suggestions have no duplicates, ignore late responses, and start the search as soon as they are pressed', async () => {
  const listing = (name: string, soldQuantityLast7Days: number) => ({ name, soldQuantityLast7Days });
  documents.set('stores/ines/publicListings/1', listing('GOLD RING', 1));
  documents.set('stores/ines/publicListings/2', listing('gold ring ', 2));
  documents.set('stores/ines/publicListings/3', listing('Gold Ring', 3));
  documents.set('stores/ines/publicListings/4', listing('Silver ring', 4));
  delays['query=gold'] = 900;
  const onSearch = jest.fn();
  asked.length = 0;
  openPage(() => <ShopSearchPageContent query="gold" onSearch={onSearch} />);
  const field = screen.getByPlaceholderText('Product names, stores, etc.');
  await after(() => fireEvent.changeText(field, 'silver'), 600);
  expect(screen.getByText('Silver ring')).toBeOnTheScreen();
  await after(() => {}, 500);
  expect(screen.queryByText('Gold Ring')).toBeNull();
  expect(asked).toHaveLength(2);

  await after(() => fireEvent.press(screen.getByLabelText('Clear')), 600);
  expect(screen.queryByText('Suggestions')).toBeNull();
  await after(() => fireEvent.changeText(field, 'ring'), 600);
  expect(screen.getAllByText(/ring/i)).toHaveLength(2);
  await after(() => {
    fireEvent.press(screen.getByText('Gold Ring'));
    expect(onSearch.mock.calls).toEqual([['Gold Ring']]);
  }, 100);
});

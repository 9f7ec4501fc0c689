import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { FlatList } from 'react-native';
import { BehaviorSubject } from 'rxjs';
import { AppLayoutProvider } from '@/components/layout/AppLayoutContext';
import { ParentLayoutContext } from '@/components/layout/LayoutMeasurer';
import { ResponsiveContextProvider } from '@/components/layout/ResponsiveContextProvider';
import type { ProductItem } from '@/domain/listing/ProductItem';
import { SearchContext, type SearchScope } from '@/flows/search/SearchContext';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { ProductSearchResultGridCell } from './ProductSearchResultGridCell';
import { ProductSearchResultListCell } from './ProductSearchResultListCell';
import { ProductSearchResults } from './ProductSearchResults';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
const mockIsFocused$ = new BehaviorSubject(true);
jest.mock('@/components/navigation/useIsPageFocused$', () => ({
  useIsPageFocused$: () => mockIsFocused$,
}));

const hub = createHub();
provideCloud(openClient(hub));
routeFetchToHub(hub);
const answer = globalThis.fetch;
const asked: string[] = [];
globalThis.fetch = (input, init) => {
  asked.push(String(input).replace(/.*\?/, ''));
  return answer(input, init);
};

const App = ({ children }: PropsWithChildren) => (
  <NavigationContainer>
    <ServiceFactoryProvider>
      <ResponsiveContextProvider>
        <AppLayoutProvider>{children}</AppLayoutProvider>
      </ResponsiveContextProvider>
    </ServiceFactoryProvider>
  </NavigationContainer>
);
/** Renders before any timer runs, as the app does. In a single `act`, timers could run before the render. */
const after = async (work: () => void) => {
  act(() => void work());
  await act(() => sleep(30));
};

test('a layout change keeps the products found so far, and the next page skips none', async () => {
  hub.documents.set('profiles/ines', { firstName: 'Ines' });
  hub.documents.set('stores/ines', { name: 'Moss & Clay' });
  for (let i = 10; i < 42; i++)
    hub.documents.set(`stores/ines/publicListings/mug-${i}`, { name: `Mug ${i}`, price: 20 });
  const scope: SearchScope = {
    query$: new BehaviorSubject(' mug '),
    layoutType$: new BehaviorSubject<'list' | 'grid'>('list'),
  };
  render(
    <App>
      <SearchContext value={scope}>
        <ParentLayoutContext value={{ width: 1000, height: 800 }}>
          <ProductSearchResults />
        </ParentLayoutContext>
      </SearchContext>
    </App>,
  );
  const list = () => screen.UNSAFE_getByType(FlatList).props;
  await waitFor(() => expect([list().numColumns, list().data.length]).toEqual([1, 15]));
  await after(() => scope.layoutType$.next('grid'));
  expect([list().numColumns, list().data.length]).toEqual([4, 15]);
  await after(() => list().onEndReached());
  expect(new Set(list().data.map(({ id }: ProductItem) => id)).size).toBe(30);

  await after(() => scope.query$.next(' kettle '));
  expect(screen.getByText(/^Your search " kettle " does not match any products/)).toBeOnTheScreen();
  expect(list().onEndReached).toBeUndefined();
  expect(asked).toEqual([
    'pageNo=1&pageSize=15&query=mug',
    'pageNo=2&pageSize=15&query=mug',
    'pageNo=1&pageSize=20&query=kettle',
  ]);
});

test.each([
  ['of a live show', { source: 'LiveStream', liveStreamId: 'kiln' }, [1, 1]],
  ['of a store that is live', { source: 'StoreFavorites', liveStreamId: 'kiln' }, [0, 1]],
  ['of a store that is not live', { source: 'StoreFavorites' }, [0, 0]],
] as const)(
  'the search results show the right "LIVE" mark for a product %s',
  async (_, place, [inList, inGrid]) => {
    const item: ProductItem = {
      id: 'mug',
      listingId: 'mug',
      sellerId: 'ines',
      name: 'Mug',
      variants: [1, 2, 50].map((quantity) => ({
        id: `${quantity}`,
        price: 20,
        quantity,
        hidden: quantity > 2,
      })),
      ...place,
    };
    const open = jest.fn();
    const cell = { item, imageSize: 100, minHeight: 100, onPress: open };
    for (const [Cell, marks] of [
      [ProductSearchResultListCell, inList],
      [ProductSearchResultGridCell, inGrid],
    ] as const) {
      render(<Cell {...cell} />, { wrapper: App });
      await after(() => {});
      expect(screen.queryAllByText('LIVE')).toHaveLength(marks);
      expect(screen.getByText('3 LEFT')).toBeOnTheScreen();
      fireEvent.press(screen.getByText('Mug'));
      expect(open).toHaveBeenLastCalledWith(item);
      screen.unmount();
    }
  },
);

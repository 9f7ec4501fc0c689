import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook } from '@testing-library/react-native';
import { type PropsWithChildren, Suspense } from 'react';
import { Dimensions } from 'react-native';
import { GlobalSearchContextProvider } from '@/appComponents/search/GlobalSearchContext';
import { useGlobalSearchClient } from '@/appComponents/search/useGlobalSearchClient';
import { useGlobalSearchContext } from '@/appComponents/search/useGlobalSearchContext';
import { GlobalShoppingContextProvider } from '@/flows/shop/GlobalShoppingContext';
import { ShoppingContextProvider } from '@/flows/shop/ShoppingContext';
import { useGlobalShoppingContext } from '@/flows/shop/useGlobalShoppingContext';
import { useShoppingContext } from '@/flows/shop/useShoppingContext';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { SearchContextProvider } from './SearchContext';
import { useSearchContext } from './useSearchContext';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const { documents } = hub;
provideCloud(openClient(hub));
routeFetchToHub(hub);

const App = ({ children }: PropsWithChildren) => (
  <ServiceFactoryProvider>
    <GlobalSearchContextProvider>
      <GlobalShoppingContextProvider>{children}</GlobalShoppingContextProvider>
    </GlobalSearchContextProvider>
  </ServiceFactoryProvider>
);
const settle = () => act(() => sleep(20));
const setWindow = (width: number) =>
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 800, scale: 1, fontScale: 1 });

test('a search runs on the page in front, and never on one that has closed', async () => {
  const searches: string[] = [];
  interface Fronts {
    old: boolean;
    next?: boolean;
  }
  const { result, rerender } = renderHook(
    ({ old, next }: Fronts) => {
      useGlobalSearchClient(() => searches.push('old'), old);
      useGlobalSearchClient(() => searches.push('next'), !!next);
      return useGlobalSearchContext().client$;
    },
    { wrapper: App, initialProps: { old: true } as Fronts },
  );
  await settle();
  const client$ = result.current;
  const search = () => client$.value?.search();
  search();
  rerender({ old: true, next: true });
  rerender({ old: false, next: true });
  search();
  rerender({ old: false });
  search();
  expect(searches).toEqual(['old', 'next']);
  expect(client$.value).toBeNull();
});

test('the search page starts with the query of the header, and ignores later changes to it', async () => {
  const { result } = renderHook(() => ({ header: useGlobalSearchContext(), page: useSearchContext() }), {
    wrapper: ({ children }) => (
      <App>
        <Typed words="cards">
          <SearchContextProvider>{children}</SearchContextProvider>
        </Typed>
      </App>
    ),
  });
  await settle();
  const { header, page } = result.current;
  act(() => header.query$.next('lamps'));
  expect([page.query$.value, page.layoutType$.value]).toEqual(['cards', 'list']);
});
const Typed = ({ words, children }: PropsWithChildren<{ words: string }>) => {
  useGlobalSearchContext().query$.next(words);
  return children;
};

test.each([
  [390, 'its own'],
  [1440, "the header's"],
])('in a window of width %i, the shop uses %s query', async (width, whose) => {
  setWindow(width);
  const { result } = renderHook(
    () => ({ header: useGlobalSearchContext(), shop: useGlobalShoppingContext() }),
    {
      wrapper: App,
    },
  );
  await settle();
  act(() => result.current.header.query$.next('lamp'));
  expect(result.current.shop.query).toBe(whose === 'its own' ? '' : 'lamp');
  act(() => result.current.shop.updateQuery('mug'));
  expect(result.current.shop.query).toBe('mug');
  expect(result.current.header.query$.value).toBe(whose === 'its own' ? 'lamp' : 'mug');
});

test('the featured tags are loaded from the server, and stored for the next visit', async () => {
  documents.set('featuredTags/t1', { sellerTags: ['handmade'] });
  const { result } = renderHook(useGlobalShoppingContext, { wrapper: App });
  await settle();
  expect(result.current.featuredTags).toEqual([{ id: 't1', sellerTags: ['handmade'] }]);
  expect(await AsyncStorage.getItem('live.kestrix.app.shop.featured-tags')).toContain('handmade');
});

test('the shop keeps its category selected when the categories change', async () => {
  documents.set('categories/c1', { title: 'Toys', slug: 'toys', enabled: true, sort: 2 });
  documents.set('categories/c2', { title: 'Cards', slug: 'cards', enabled: true, sort: 1 });
  documents.set('categories/c3', { title: 'Old', slug: 'old', enabled: false });
  let categoryUrlCode: string | undefined = 'toys';
  const { result, rerender } = renderHook(useShoppingContext, {
    wrapper: ({ children }) => (
      <Suspense>
        <ShoppingContextProvider categoryUrlCode={categoryUrlCode}>{children}</ShoppingContextProvider>
      </Suspense>
    ),
  });
  const place = () => [result.current.activeCategoryId, result.current.currentIndex$.value];
  await settle();
  expect(result.current.allCategories.map(({ id }) => id)).toEqual(['c2', 'c1']);
  expect(place()).toEqual(['c1', 2]);
  await act(async () => documents.set('categories/c4', { title: 'Art', slug: 'art', enabled: true }));
  expect(place()).toEqual(['c1', 3]);
  categoryUrlCode = 'old';
  rerender({});
  expect(place()).toEqual([undefined, 0]);
});

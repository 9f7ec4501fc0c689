import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, render } from '@testing-library/react-native';
import { Subject } from 'rxjs';
import type { CategoryRow } from '@/api/models/discovery';
import { sleep } from '@/services/async/sleep';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { type Discovery, DiscoveryContextProvider } from './DiscoveryContext';
import { DiscoveryGlobalProvider } from './DiscoveryGlobalContext';
import { useDiscoveryContext } from './useDiscoveryContext';

const mockBackInTouch$ = new Subject<void>();
jest.mock('@/services/async/backInTouch$', () => ({
  get backInTouch$() {
    return mockBackInTouch$;
  },
}));

const fetchRows = jest.fn<Promise<{ data: CategoryRow[] }>, []>();
const services = {
  discoveryService: { discoveryApiControllerGetCategoryRows: fetchRows },
} as unknown as ServiceFactory;

interface Address {
  categoryUrlCode?: string;
  activeCategoryId?: string;
}
let discovery: Discovery | null = null;
const Page = () => {
  discovery = useDiscoveryContext();
  return null;
};
/** Starts the app on a page of the discovery tab. Calls `during` while it is open. */
const open = async (address: Address = {}, during = () => {}) => {
  const { unmount } = render(
    <ServiceFactoryProvider services={services}>
      <DiscoveryGlobalProvider>
        <DiscoveryContextProvider {...address}>
          <Page />
        </DiscoveryContextProvider>
      </DiscoveryGlobalProvider>
    </ServiceFactoryProvider>,
  );
  await act(() => sleep(10));
  during();
  await act(() => sleep(10));
  unmount();
  if (!discovery) throw new Error('no discovery');
  return discovery;
};

const toys = { categoryRowId: 'row-toys', title: 'Toys', urlCode: 'toys' };
const home = { categoryRowId: 'row-home', title: 'Home & Garden 24', urlCode: '' };

test('the category bar changes only if the server returns other categories than the stored ones', async () => {
  fetchRows.mockRejectedValueOnce(new Error('no network'));
  expect((await open()).topCategoryItems).toEqual([]);

  fetchRows.mockRejectedValueOnce(new Error('no network')).mockResolvedValueOnce({ data: [toys, home] });
  const { topCategoryItems: known } = await open({}, () => mockBackInTouch$.next());
  expect(known).toEqual([
    { id: 'row-toys', name: 'Toys', urlCode: 'toys' },
    { id: 'row-home', name: 'Home & Garden 24', urlCode: 'home-garden-' },
  ]);
  expect(await AsyncStorage.getItem('live.kestrix.app.discovery-v2.top-categories')).toBe(
    JSON.stringify(known),
  );

  fetchRows.mockResolvedValueOnce({ data: [home, toys] });
  expect((await open()).topCategoryItems).toBe(known);
  fetchRows.mockResolvedValueOnce({ data: [toys, { ...home, title: 'Home' }] });
  expect((await open()).topCategoryItems[1]?.name).toBe('Home');
});

test.each<[Address, id: string | undefined, index: number]>([
  [{}, undefined, 0],
  [{ categoryUrlCode: 'home' }, 'row-home', 2],
  [{ categoryUrlCode: 'gone' }, undefined, 0],
  [{ activeCategoryId: 'row-toys' }, 'row-toys', 1],
  [{ activeCategoryId: 'row-gone' }, 'row-gone', 0],
])('a page opened with %j selects its category in the bar', async (address, id, index) => {
  fetchRows.mockResolvedValue({ data: [toys, { ...home, urlCode: 'home' }] });
  await open(address);
  const { activeCategoryId, initialIndex, currentIndex$ } = await open(address);
  expect([activeCategoryId, initialIndex, currentIndex$.value]).toEqual([id, index, index]);
});

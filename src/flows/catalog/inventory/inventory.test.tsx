import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { NavigationContainer } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import type { Listing } from '@/domain/listing/Listing';
import { provideCloud, timeStampFromDate } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { deleteInventoryFilter, inventoryFiltersQuery, saveInventoryFilter } from './inventoryFilters';
import { inventoryGrid } from './inventoryGrid';
import { useInventoryProducts } from './useInventoryProducts';
import { withEdits } from './withEdits';

jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));

const hub = createHub();
const window = provideCloud(openClient(hub));
routeFetchToHub(hub);
const App = ({ children }: PropsWithChildren) => (
  <ServiceFactoryProvider>
    <NavigationContainer>{children}</NavigationContainer>
  </ServiceFactoryProvider>
);

test('a saved search is listed only once, and moves to the top when it is saved again', async () => {
  await window.auth.signInWithCustomToken(hub.accounts.customToken('ines'));
  const kept = async () => (await inventoryFiltersQuery('ines').get()).docs.map((doc) => doc.data()?.filter);
  const clock = jest.spyOn(Date, 'now');
  for (const [minute, text] of ['mug', 'Mug', 'vase', 'mug'].entries()) {
    clock.mockReturnValue(minute * 60_000);
    await saveInventoryFilter('ines', text);
  }
  clock.mockRestore();
  expect(await kept()).toEqual(['mug', 'vase', 'Mug']);
  const [first] = (await inventoryFiltersQuery('ines').get()).docs;
  await deleteInventoryFilter('ines', first?.id ?? '');
  expect(await kept()).toEqual(['vase', 'Mug']);
});

test('local edits are shown immediately, instead of outdated search results', () => {
  const listing = (id: string, name = id) => ({ id, name }) as Listing;
  const edits = new Map([
    ['mug', listing('mug', 'Better mug')],
    ['new', listing('new', 'Newer')],
    ['vase', null],
  ]);
  const names = (found: string[]) =>
    withEdits(
      found.map((id) => listing(id)),
      [listing('new')],
      edits,
    ).map(({ name }) => name);
  expect(names(['mug', 'vase', 'bowl'])).toEqual(['Newer', 'Better mug', 'bowl']);
  expect(names(['bowl', 'new'])).toEqual(['bowl', 'Newer']);
});

test('a listing’s tile shows the local edit until the search has caught up, and then the server’s stock', async () => {
  hub.accounts.put({ uid: 'ines' });
  const place = 'stores/ines/listings/vase';
  hub.documents.set(place, { name: 'Vase', quantity: 9, createdAt: timeStampFromDate(new Date()) });
  const { result } = renderHook(() => useInventoryProducts('ines'), { wrapper: App });
  const stock = () => result.current.pagination.data.map(({ quantity }) => quantity);
  await waitFor(() => expect(stock()).toEqual([9]));
  act(() => result.current.onChanged('vase', { id: 'vase', quantity: 8 }));
  await act(result.current.pagination.catchUp);
  expect(stock()).toEqual([8]);

  hub.documents.update(place, { quantity: 6 });
  const later = Date.now() + 60_000;
  const clock = jest.spyOn(Date, 'now').mockReturnValue(later);
  await act(result.current.pagination.catchUp);
  clock.mockRestore();
  expect(stock()).toEqual([6]);
});

test.each([
  [390, true, 3],
  [760, true, 5],
  [900, false, 5],
  [1366, false, 4],
])('a screen %i wide (phone: %s) has %i columns', (width, isMobile, columns) => {
  expect(inventoryGrid(width, isMobile, (units) => units).numColumns).toBe(columns);
});

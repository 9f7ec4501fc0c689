import { createHub } from '@backend/hub/hub';
import { openSignedIn } from '@backend/hub/openClient';
import { routeFetchToHub } from '@backend/rest/routeFetchToHub';
import { act, renderHook } from '@testing-library/react-native';
import type { Listing } from '@/domain/listing/Listing';
import { provideCloud } from '@/services/cloud';
import { ServiceFactoryProvider } from '@/services/registry/ServiceFactoryProvider';
import { serviceFactory } from '@/services/registry/serviceFactory';
import { useInventoryEditor } from './useInventoryEditor';

const mockOpenEditor = jest.fn();
jest.mock('@/services/identity/getDeviceID', () => ({ getDeviceID: async () => 'phone' }));
jest.mock('@/appComponents/currentShow/useStore');
jest.mock('@/components/navigation/useRootNavigation');
jest.mock('@/flows/catalog/useNavigateToEditListingDetail', () => ({
  useNavigateToEditListingDetail: () => mockOpenEditor,
}));

const hub = createHub();
const { documents } = hub;
routeFetchToHub(hub);
const read = jest.spyOn(serviceFactory.listingFirestoreHelper, 'getStoreListing');
beforeAll(async () => provideCloud(await openSignedIn(hub, 'ines')));

const openInventory = () => {
  const onCreated = jest.fn();
  const onChanged = jest.fn();
  const { result } = renderHook(() => useInventoryEditor({ sellerId: 'ines', onCreated, onChanged }), {
    wrapper: ServiceFactoryProvider,
  });
  return { inventory: result.current, onCreated, onChanged, editor: () => mockOpenEditor.mock.lastCall[0] };
};

test.each<[string, () => Promise<null>]>([
  ['fails', () => Promise.reject(new Error('The line is down'))],
  ['finds nothing', async () => null],
])('a saved listing gets a tile and the editor closes, even if reading it back %s', async (_, answer) => {
  const { inventory, onCreated, editor } = openInventory();
  read.mockImplementationOnce(answer);
  inventory.create();
  const close = jest.fn();
  await editor().onCreate({ name: 'Mug', price: 20 }, close);
  expect(onCreated.mock.calls).toEqual([[{ id: expect.any(String), name: 'Mug', price: 20 }]]);
  expect(close).toHaveBeenCalledTimes(1);
});

test.each<[string, (stock: number) => Partial<Listing>]>([
  ['product', (quantity) => ({ price: 20, quantity })],
  ['variant', (quantity) => ({ price: -1, variants: [{ id: 'ink', price: 20, quantity }] })],
])('the entered stock of a %s is saved, minus only what was sold during the edit', async (_, withStock) => {
  const place = 'stores/ines/listings/bunny';
  const { inventory, onChanged, editor } = openInventory();
  let tile: Listing = { id: 'bunny', name: 'Bunny', ...withStock(8) };
  const type = async (stock: number, sellMeanwhile = () => {}) => {
    await act(async () => inventory.open(tile));
    const { listing, onEdit } = editor();
    sellMeanwhile();
    await act(() => onEdit({ ...listing, ...withStock(stock) }, () => {}));
    tile = onChanged.mock.lastCall[1];
  };
  documents.set(place, { name: 'Bunny', ...withStock(6) });
  for (const stock of [8, 10]) {
    await type(stock);
    expect(documents.get(place)).toMatchObject(withStock(stock));
  }
  await type(20, () => documents.update(place, { ...withStock(9) }));
  expect(documents.get(place)).toMatchObject(withStock(19));
  expect(tile).toMatchObject(withStock(19));
});

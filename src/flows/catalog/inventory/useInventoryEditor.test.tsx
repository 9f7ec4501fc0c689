import { renderHook } from '@testing-library/react-native';
import { useInventoryEditor } from './useInventoryEditor';

const mockListings = { createStoreListing: async () => ({ id: 'mug' }), getStoreListing: jest.fn() };
const mockOpenEditor = jest.fn();
const mockTabs = { navigate: jest.fn() };
jest.mock('@/services/registry/useServiceFactory', () => ({
  useServiceFactory: () => ({ listingFirestoreHelper: mockListings }),
}));
jest.mock('@/appComponents/currentShow/useStore');
jest.mock('@/components/navigation/useRootNavigation');
jest.mock('@/components/navigation/useStoreFrontNavigation', () => ({
  useStoreFrontNavigation: () => mockTabs,
}));
jest.mock('@/flows/catalog/useNavigateToEditListingDetail', () => ({
  useNavigateToEditListingDetail: () => mockOpenEditor,
}));

test.each([
  ['fails', () => Promise.reject(new Error('The line is down'))],
  ['finds nothing', async () => null],
])('a stored listing gets its tile and the editor closes, also when reading it back %s', async (_, read) => {
  jest.clearAllMocks();
  mockListings.getStoreListing.mockImplementation(read);
  const onCreated = jest.fn();
  const { result } = renderHook(() =>
    useInventoryEditor({ sellerId: 'ines', onCreated, onChanged: jest.fn() }),
  );
  result.current.create();
  await mockOpenEditor.mock.lastCall[0].onCreate({ name: 'Mug' });
  expect(onCreated.mock.calls).toEqual([[{ id: 'mug', name: 'Mug' }]]);
  expect(mockTabs.navigate).toHaveBeenCalledWith('inventory');
});

import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { PortalProvider } from '@gorhom/portal';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert, Dimensions } from 'react-native';
import { ModalBackdrop } from '@/components/modals/ModalBackdrop';
import type { ListingEditorParams } from '@/components/navigation/ListingEditorParams';
import type { Listing } from '@/domain/listing/Listing';
import CameraScreenPage from '@/flows/camera/CameraScreenPage';
import { provideCloud } from '@/services/cloud';
import EditingListFlowContent from './EditingListFlowContent';

jest.mock('expo-crypto', () => ({ randomUUID: () => 'grey' }));
jest.mock('@/services/uploads/uploadFile', () => ({
  uploadFile: async ({ uri }: { uri: string }) => `https://files/${uri}`,
}));
jest.mock('@/flows/camera/components/CameraView/askPermission', () => ({ askPermission: async () => true }));
jest.mock('@/services/uploads/usePickAsset', () => ({
  usePickAsset: () => async () => ({ cancelled: false, uri: 'vase.jpg' }),
}));
const alert = jest
  .spyOn(Alert, 'alert')
  .mockImplementation((_title, _message, buttons) =>
    buttons?.find(({ style }) => style === 'cancel')?.onPress?.(),
  );

provideCloud(openClient(createHub()));
beforeAll(() =>
  Promise.all([import('./detail/EditListingDetailPage'), import('./variants/EditVariantPage')]),
);

const Root = createStackNavigator();
const edit = (editor: ListingEditorParams) =>
  render(
    <PortalProvider>
      <NavigationContainer>
        <Root.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Root.Screen name="_editListing">{() => <EditingListFlowContent {...editor} />}</Root.Screen>
          <Root.Screen name="home">{() => null}</Root.Screen>
          <Root.Screen name="_camera">{({ route }) => <CameraScreenPage {...route.params} />}</Root.Screen>
        </Root.Navigator>
      </NavigationContainer>
    </PortalProvider>,
  );
const last = <T,>(found: T[]) => found.at(-1) as T;
const type = async (placeholder: string, text: string) =>
  fireEvent.changeText(last(await screen.findAllByPlaceholderText(placeholder)), text);
const press = async (name: string) => {
  const buttons = await screen.findAllByRole('button', { name });
  await act(async () => void fireEvent.press(last(buttons)));
};
const vase: Listing = {
  id: 'vase',
  name: 'Vase',
  price: 40,
  defaultImage: 'https://files/a',
  tags: ['blue'],
};

test('a seller can create a product with a variant, and retry if saving fails', async () => {
  const onCreate = jest.fn(async () => {});
  let fail = (_failure: Error) => {};
  onCreate.mockReturnValueOnce(new Promise((_, reject) => (fail = reject)));
  edit({ type: 'new', onCreate });
  await press('Add Image');
  await press('Choose from library');
  await type('Product Name', ' River Vase ');
  await press('Add Variant');
  await type('Variant name', 'Grey');
  await type('Price', '42');
  await press('Save');
  await press('Back');
  await screen.findByText('1 Variant');

  await waitFor(() => expect(last(screen.getAllByRole('button', { name: 'Save' }))).toBeEnabled());
  await press('Save');
  // Changes during saving are ignored.
  await type('Product Name', 'Lake Vase');
  await press('Remove image 1');
  await act(async () => fail(new Error('No room left')));
  await waitFor(() => expect(alert.mock.calls.map(([title]) => title)).toEqual(['No room left']));
  await press('Save');
  expect(onCreate).toHaveBeenCalledTimes(2);
  expect(onCreate).toHaveBeenLastCalledWith(
    expect.objectContaining({
      name: 'River Vase',
      price: -1,
      defaultImage: 'https://files/vase.jpg',
      variants: [expect.objectContaining({ name: 'Grey', price: 42, quantity: 1 })],
    }),
    expect.any(Function),
  );
});

test('advanced settings are kept in the editor, and saved together with the listing', async () => {
  const onEdit = jest.fn();
  edit({ type: 'edit', listing: vase, onEdit, onDelete: jest.fn() });
  await press('Advanced Settings');
  await type('SKU #', 'V-1');
  await screen.findByDisplayValue('V-1');
  await press('Save');
  await waitFor(() => expect(screen.queryByDisplayValue('V-1')).toBeNull());
  await press('Advanced Settings');
  await screen.findByDisplayValue('V-1');
  await press('Save');
  expect(onEdit).not.toHaveBeenCalled();
  await press('Save');
  expect(onEdit).toHaveBeenCalledWith(
    expect.objectContaining({ ...vase, sku: 'V-1', weight: { type: 'singleUnit', value: 0, unit: 'kg' } }),
    expect.any(Function),
  );
});

test('pressing outside the editor closes it, but asks first if something was typed', async () => {
  const window = { width: 1440, height: 900, scale: 1, fontScale: 1 };
  const size = jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  alert.mockClear();
  const pressBeside = () => act(async () => screen.UNSAFE_getByType(ModalBackdrop).props.onPress());
  const editor = { type: 'new', onCreate: jest.fn() } as const;
  const { unmount } = edit(editor);
  await screen.findByPlaceholderText('Product Name');
  await pressBeside();
  expect(alert).not.toHaveBeenCalled();
  await waitFor(() => expect(screen.queryByPlaceholderText('Product Name')).toBeNull());
  unmount();

  edit(editor);
  await press('Add Variant');
  await type('Variant name', 'Grey');
  await pressBeside();
  expect(alert.mock.lastCall?.[0]).toBe('Discard your changes?');
  expect(screen.getByDisplayValue('Grey')).toBeTruthy();
  size.mockRestore();
});

test('a double press on "Confirm" removes one variant', async () => {
  const onEdit = jest.fn();
  const variants = ['Small', 'Medium', 'Large'].map((name) => ({ id: name, name, price: 42, quantity: 1 }));
  edit({ type: 'edit', listing: { ...vase, variants }, onEdit, onDelete: jest.fn() });
  await press('3 Variants');
  await press('Small');
  await press('Remove');
  const confirm = await screen.findByRole('button', { name: 'Confirm' });
  await act(async () => {
    fireEvent.press(confirm);
    fireEvent.press(confirm);
  });
  await press('Back');
  await press('Save');
  expect(onEdit).toHaveBeenCalledWith(
    expect.objectContaining({
      variants: [variants[1], variants[2]].map((left) => expect.objectContaining(left)),
    }),
    expect.any(Function),
  );
});

test('leaving a variant asks first if it has unsaved changes, but not after saving or removing it', async () => {
  alert.mockClear();
  const variants = ['Small', 'Large'].map((name) => ({ id: name, name, price: 42, quantity: 1 }));
  edit({ type: 'edit', listing: { ...vase, variants }, onEdit: jest.fn(), onDelete: jest.fn() });
  await press('2 Variants');
  await press('Small');
  await type('Variant name', 'Tiny');
  await press('Back');
  expect(alert.mock.calls.map(([title]) => title)).toEqual(['Discard your changes?']);
  await press('Save');
  await press('Tiny');
  await type('Variant name', 'Wee');
  await press('Remove');
  await press('Confirm');
  await press('Large');
  expect(screen.queryByText('Tiny')).toBeNull();
  expect(alert).toHaveBeenCalledTimes(1);
});

import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { InventoryListingMenu } from './InventoryListingMenu';

const mockRefuse = () => Promise.reject(new Error('The line is down'));
jest.mock('@/services/registry/useServiceFactory', () => ({
  useServiceFactory: () => ({
    listingFirestoreHelper: {
      addStorePublicListingFromStoreListings: mockRefuse,
      deleteStorePublicListings: mockRefuse,
    },
  }),
}));
// Renders the menu as if it were open.
jest.mock('@/components/menus/AppHoldItem', () => ({
  AppHoldItem: ({ component }: { component: (menu: object) => unknown }) =>
    component({ close: (action: () => void) => action() }),
}));

test.each([
  ['Add to Storefront', false],
  ['Remove from Storefront', true],
])('"%s" shows an alert if it fails', async (entry, isFeatured) => {
  const alert = jest.spyOn(Alert, 'alert').mockReset();
  render(
    <InventoryListingMenu
      sellerId="ines"
      listing={{ id: 'mug' }}
      isFeatured={isFeatured}
      onDelete={jest.fn()}
    />,
  );
  fireEvent.press(screen.getByText(entry));
  await waitFor(() => expect(alert.mock.lastCall?.[0]).toBe('The line is down'));
});

import { CountryStateScreens } from '@/appComponents/addresses/AddressScreens';
import { AddPickupAddressPage } from './AddPickupAddressPage';
import { EditPickupAddressPage } from './EditPickupAddressPage';
import { ManagePickupAddressesPage } from './ManagePickupAddressesPage';

export const PickupAddressNavigationScreens = {
  _managePickupAddresses: ManagePickupAddressesPage,
  _addPickupAddress: AddPickupAddressPage,
  _editPickupAddress: EditPickupAddressPage,
  ...CountryStateScreens,
};

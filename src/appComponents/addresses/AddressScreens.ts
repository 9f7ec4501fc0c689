import { AddressDetailPage } from './AddressDetailPage';
import { CountrySelectorPage } from './CountrySelectorPage';
import { StateSelectPage } from './StateSelectPage';

/** The pickers that an address form opens. Every stack that contains such a form needs them. */
export const CountryStateScreens = {
  _state_select: StateSelectPage,
  _country_select: CountrySelectorPage,
};

export const AddressScreens = {
  ...CountryStateScreens,
  _address_create: AddressDetailPage,
  _address_update: AddressDetailPage,
};

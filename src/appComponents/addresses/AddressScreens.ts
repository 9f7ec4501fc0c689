import { AddressDetailPage } from './AddressDetailPage';
import { CountrySelectorPage } from './CountrySelectorPage';
import { StateSelectPage } from './StateSelectPage';

/** What an address form opens. Every stack that shows one spreads them in. */
export const CountryStateScreens = {
  _state_select: StateSelectPage,
  _country_select: CountrySelectorPage,
};

export const AddressScreens = {
  ...CountryStateScreens,
  _address_create: AddressDetailPage,
  _address_update: AddressDetailPage,
};

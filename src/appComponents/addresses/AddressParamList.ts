import type { AddressItem } from '@/api/models/records';
import type { Country } from '@/components/forms/CountryList';
import type { Address } from '@/domain/address/Address';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export type OnPageViewed = (events: AnalyticEvents) => void;
/** Whether a country can be chosen. Without this filter, all can. */
export type SupportedCountries = (country: Pick<Country, 'code'>) => boolean;

/** Let the form's caller log the page views of the country list and the state list. */
export interface PickerReports {
  onCountryListPageViewed?: OnPageViewed;
  onStateListPageViewed?: OnPageViewed;
}

export interface AddressDetailParams extends PickerReports {
  /** The address to edit, or a function that loads it. */
  existing?: Address | (() => Promise<Address | undefined>);
  /** Called with the complete address. The page stays open until `close` is called. */
  onComplete: (address: Address, close: () => void) => unknown;
  defaultAddressValues?: Partial<AddressItem>;
  type?: 'seller';
  callToAction?: string;
  onPageViewed?: OnPageViewed;
  supportedCountries?: SupportedCountries;
}

export interface CountrySelectorParams {
  selected?: Country;
  supportedCountries?: SupportedCountries;
  onSelect: (country: Country) => void;
  onPageViewed?: OnPageViewed;
}

export interface StateSelectParams {
  state?: string;
  onSelectState?: (code: string) => void;
  onPageViewed?: OnPageViewed;
}

/** The route parameters of `AddressScreens`. */
export type AddressParamList = {
  _address_create: AddressDetailParams;
  _address_update: AddressDetailParams;
  _country_select: CountrySelectorParams;
  _state_select: StateSelectParams;
};

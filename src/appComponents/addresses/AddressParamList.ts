import type { AddressItem } from '@/api/models/records';
import type { Country } from '@/components/forms/CountryList';
import type { Address } from '@/domain/address/Address';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

export type OnPageViewed = (events: AnalyticEvents) => void;
/** Which countries may be chosen; all without it. */
export type SupportedCountries = (country: Pick<Country, 'code'>) => boolean;

/** What the pages that choose from a list report to the page that opened them. */
export interface PickerReports {
  onCountryListPageViewed?: OnPageViewed;
  onStateListPageViewed?: OnPageViewed;
}

export interface AddressDetailParams extends PickerReports {
  /** Fills the form in, at once or when it has loaded. */
  existing?: Address | (() => Promise<Address | undefined>);
  /** Gets the complete address, and decides what comes next: the page doesn't close by itself, but by `close`. */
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

/** The pages of `AddressScreens` by name. */
export type AddressParamList = {
  _address_create: AddressDetailParams;
  _address_update: AddressDetailParams;
  _country_select: CountrySelectorParams;
  _state_select: StateSelectParams;
};

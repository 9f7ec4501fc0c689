import { TaxSettingsPage } from '@/flows/catalog/taxCodes/TaxSettingsPage';
import { ListingDetailPage, StoreFrontPage } from './rootPages';

/** The settings' pages about a seller's store and its products. */
export const StoreSettingPages = {
  _storeFront: StoreFrontPage,
  _taxSettings: TaxSettingsPage,
  _listingDetail: ListingDetailPage,
};

import { TaxSettingsPage } from '@/flows/catalog/taxCodes/TaxSettingsPage';

/** The settings' pages about a seller's store and its products. */
export const StoreSettingPages = {
  _taxSettings: TaxSettingsPage,
};

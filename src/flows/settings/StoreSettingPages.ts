import { ShopifyScreens } from '@/flows/catalog/shopify/ShopifyScreens';
import { TaxSettingsPage } from '@/flows/catalog/taxCodes/TaxSettingsPage';
import { StoreSetUpScreens } from '@/flows/seller-application/StoreSetUpScreens';
import { ListingDetailPage, StoreFrontPage } from './rootPages';

/** The settings' pages about a seller's store and its products. */
export const StoreSettingPages = {
  ...StoreSetUpScreens,
  _storeFront: StoreFrontPage,
  ...ShopifyScreens,
  _taxSettings: TaxSettingsPage,
  _listingDetail: ListingDetailPage,
};

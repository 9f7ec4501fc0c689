import { ShopifyScreens } from '@/flows/catalog/shopify/ShopifyScreens';
import { TaxSettingsPage } from '@/flows/catalog/taxCodes/TaxSettingsPage';
import { StoreSetUpScreens } from '@/flows/seller-application/StoreSetUpScreens';
import { ListingDetailPage, StoreFrontPage } from './rootPages';

/** The settings' pages about a seller's store and its products. */
export const StoreSettingPages = {
  _storeReel: StoreSetUpScreens._storeReel,
  _storeInfo: StoreSetUpScreens._storeInfo,
  _storeFront: StoreFrontPage,
  ...ShopifyScreens,
  _storefrontListings: StoreSetUpScreens._storefrontListings,
  _taxSettings: TaxSettingsPage,
  _listingDetail: ListingDetailPage,
};

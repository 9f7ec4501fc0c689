import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import type { ListingDetailParams } from './detail/ListingDetailParams';
import { WiredListingDetailPage } from './detail/WiredListingDetailPage';

/** A product's page, for every stack in which products are sold. */
export const ListingDetailScreens = {
  _listingDetail: wrapNavigatorScreen(WiredListingDetailPage, { headerShown: false }),
};

declare module '@/appComponents/showSheet/ShowCaseActionParamList' {
  interface ShowSheetParams {
    _listingDetail: ListingDetailParams;
  }
}

import { wrapNavigatorScreen } from '@/components/navigation/wrapNavigatorScreen';
import { WiredListingDetailPage } from './detail/WiredListingDetailPage';

/** A product's page, for every stack in which products are sold. */
export const ListingDetailScreens = {
  _listingDetail: wrapNavigatorScreen(WiredListingDetailPage, { headerShown: false }),
};

import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import type { Listing } from '@/domain/listing/Listing';
import type { Profile } from '@/domain/profile/Profile';
import { screenNameOrNicknameWithInitial } from '@/domain/profile/screenNameOrNicknameWithInitial';
import { showInfo } from '@/domain/show/showInfo';
import { WiredListingListPageContent } from '@/flows/showcase/listings/WiredListingListPageContent';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';

/** Lists the show's products, so that the viewer can choose one as a gift. */
const WiredListingListSendGiftPage = ({ giftReceiver }: { giftReceiver: Profile }) => {
  const { identifier, title, seller } = showInfo(useCurrentShow());
  const navigation = useShowCaseActionScreensNavigation();
  const select = (listing: Listing) => {
    AnalyticEvents.default.giftingListingSelected({
      showId: identifier,
      showTitle: title,
      showUserId: seller?.id,
      showUserName: seller && screenNameOrNicknameWithInitial(seller),
      initiatorType: 'audience',
      listingId: listing.id,
      listingName: listing.name,
      listingPrice: listing.price,
    });
    navigation.push('_listingDetail', { listing, giftReceiver });
  };
  return <WiredListingListPageContent showSearchBar={false} onSelect={select} />;
};
export default WiredListingListSendGiftPage;

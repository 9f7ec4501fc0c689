import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShare } from '@/appComponents/sharing/useShare';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import type { GiveawayItem } from '@/domain/giveaway/GiveawayItem';

/** What host and viewers alike can do on a giveaway's page. */
export const useGiveawayPresses = ({ id: giveawayId, listing, variantId }: GiveawayItem) => {
  const inShow = useCurrentShow();
  const navigation = useShowCaseActionScreensNavigation();
  const share = useShare();
  return {
    onPressListing: () => navigation.push('_giveaway_listingDetail', { listing, variantId }),
    onShare: () => {
      if (inShow.type === 'liveShow' || inShow.type === 'upcomingShow')
        share({ target: { type: 'giveaway', giveawayId, giveawayListingName: listing.name ?? '', inShow } });
    },
  };
};

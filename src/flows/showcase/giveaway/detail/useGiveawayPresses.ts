import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShare } from '@/appComponents/sharing/useShare';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import type { GiveawayItem } from '@/domain/giveaway/GiveawayItem';

/** The press handlers that a giveaway's page has both for its host and for viewers. */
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

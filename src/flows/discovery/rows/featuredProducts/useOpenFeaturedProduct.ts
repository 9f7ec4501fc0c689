import { useAppModalNavigation } from '@/components/navigation/useAppModalNavigation';
import { SpecialUrlCode } from '@/domain/SpecialUrlCode';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';
import { rawListingToClientListing } from '@/services/converters/listings';
import type { FeaturedProduct } from './FeaturedProduct';

/** Opens a product in the show that sells it, or else on its own page. */
export const useOpenFeaturedProduct = () => {
  const navigation = useAppModalNavigation();
  return usePersistFn(({ listing, storeId, associatedShow: show }: FeaturedProduct) => {
    if (show) {
      const isLive = show.type === 'liveShow';
      const urlCode = isLive
        ? SpecialUrlCode.liveShow(show.liveStreamId)
        : SpecialUrlCode.upcomingShow(show.upcomingShowId);
      navigation.navigate('showcase', { urlCode, present: `listing_${listing.id}` });
      AnalyticEvents.default.discoveryProductRowPressed({ type: isLive ? 'live' : 'upcoming' });
    } else if (storeId) {
      navigation.navigate('storeListingDetail', {
        storeId,
        listingId: listing.id,
        listing: rawListingToClientListing(listing),
        source: { type: 'topProducts' },
        showSellerInfo: true,
        reel: true,
      });
    }
  });
};

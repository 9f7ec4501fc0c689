import type { Listing } from '@/domain/listing/Listing';
import { useProfileContext } from '@/flows/profiles/context/ProfileContext';
import { useProfileNavigation } from '@/flows/profiles/context/useProfileNavigation';
import type { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { usePersistFn } from '@/services/async/usePersistFn';

const onPageViewed = (events: AnalyticEvents) => events.sellerProfilePageStoreTabListingDetailPageViewed();

/** Opens a product of the store without leaving the profile. */
export const useOpenProduct = () => {
  const { source } = useProfileContext();
  const navigation = useProfileNavigation();
  return usePersistFn((listing: Listing) =>
    navigation.push('_listingDetail', { listing, source, onPageViewed }),
  );
};

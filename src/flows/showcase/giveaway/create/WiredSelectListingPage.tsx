import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import type { CreationParams } from '@/flows/showcase/giveaway/GiveawayParams';
import { InventoryGrid } from '@/flows/showcase/listings/InventoryGrid';
import { usePageViewTracking } from '@/services/analytics/usePageViewTracking';

const WiredSelectListingPage = ({ storeId, showRef }: CreationParams) => {
  const navigation = useShowCaseActionScreensNavigation();
  usePageViewTracking((events) =>
    showRef.type === 'liveShow'
      ? events.sellerShowAddAGiveawayFromInventoryActionSheetViewed()
      : events.sellerUpcomingShowAddAGiveawayPageViewed(),
  );
  return (
    <InventoryGrid
      pageSize={30}
      onPress={(listing) => navigation.navigate('_giveaway_selectVariant', { storeId, listing, showRef })}
    />
  );
};
export default WiredSelectListingPage;

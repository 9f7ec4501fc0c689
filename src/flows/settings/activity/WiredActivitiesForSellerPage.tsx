import { ActivityTabs } from '@/flows/showcase/giveaway/activity/ActivityTabs';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';
import { useWiredOnPressGiveaway } from './useWiredOnPressGiveaway';

/** The giveaways of all the signed-in seller's shows. */
const WiredActivitiesForSellerPage = () => {
  const { searchService } = useServiceFactory();
  return (
    <ActivityTabs
      routePrefix="69f58cf9-c802-4f99-8ead-7a274605540f_"
      search={(page) =>
        searchService.searchApiControllerSearchGiveawaysBySeller({
          ...page,
          sellerId: requireUserId(),
          sortBy: 'createdAt',
        })
      }
      onPressGiveaway={useWiredOnPressGiveaway()}
    />
  );
};
export default WiredActivitiesForSellerPage;

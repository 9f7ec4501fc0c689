import { SignedInOnly } from '@/appComponents/login/SignedInOnly';
import { ActivityTabs } from '@/flows/showcase/giveaway/activity/ActivityTabs';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { useWiredOnPressGiveaway } from './useWiredOnPressGiveaway';

/** The giveaways that the signed-in user has entered. */
const WiredActivitiesForBuyerPage = () => {
  const { searchService } = useServiceFactory();
  const onPressGiveaway = useWiredOnPressGiveaway();
  return (
    <SignedInOnly>
      {(userId) => (
        <ActivityTabs
          routePrefix="4f74aeae-d543-4033-951b-2288f352e46c_"
          search={(page) => searchService.searchApiControllerSearchGiveawaysByUser({ ...page, userId })}
          onPressGiveaway={onPressGiveaway}
        />
      )}
    </SignedInOnly>
  );
};
export default WiredActivitiesForBuyerPage;

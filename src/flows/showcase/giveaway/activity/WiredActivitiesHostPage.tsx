import { ShowType } from '@/api/enums/shows';
import { useCurrentShow } from '@/appComponents/currentShow/useCurrentShow';
import { useShowCaseActionScreensNavigation } from '@/appComponents/showSheet/useShowCaseActionScreensNavigation';
import { showInfo } from '@/domain/show/showInfo';
import { useServiceFactory } from '@/services/registry/useServiceFactory';
import { requireUserId } from '@/services/session/requireUserId';
import { ActivityTabs } from './ActivityTabs';

/** The giveaways of this show, for its host. */
const WiredActivitiesHostPage = () => {
  const show = useCurrentShow();
  const navigation = useShowCaseActionScreensNavigation();
  const { searchService } = useServiceFactory();
  return (
    <ActivityTabs
      routePrefix="4f74aeae-d543-4033-951b-2288f352e46d_"
      search={(page) =>
        searchService.searchApiControllerSearchGiveawaysBySeller({
          ...page,
          sellerId: requireUserId(),
          source: show.type === 'liveShow' ? ShowType.LiveStream : ShowType.UpcomingShow,
          showId: showInfo(show).identifier,
          sortBy: 'createdAt',
        })
      }
      onPressGiveaway={({ id }) => navigation.push('_giveaway_detailHost', { giveawayId: id })}
    />
  );
};
export default WiredActivitiesHostPage;

import type { RootNavigation } from '@/components/navigation/routes';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import type { DiscoveryContentProviderOptions } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { ShowListContentProvider } from './ShowListContentProvider';

const isLive = (show: CurrentShow | undefined) => show?.type === 'liveShow';

/** The row of live shows, of an event or of a category. */
export class LiveShowsContentProvider extends ShowListContentProvider {
  constructor(
    serviceFactory: ServiceFactory,
    navigation: RootNavigation,
    options: DiscoveryContentProviderOptions = {},
  ) {
    const { discoveryService } = serviceFactory;
    const { eventId, categoryRowId } = options;
    const fetchShows = () =>
      eventId
        ? discoveryService.discoveryApiControllerGetLiveShowsByEventId({ eventId })
        : discoveryService.discoveryApiControllerGetLiveShows({ categoryRowId });
    super(
      { key: 'liveShows', title: 'Live', fetchShows, isShown: isLive },
      serviceFactory,
      navigation,
      options,
    );
  }
}

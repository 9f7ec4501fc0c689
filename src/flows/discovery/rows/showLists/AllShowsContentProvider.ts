import type { RootNavigation } from '@/components/navigation/routes';
import { isVivadaGivenEvent } from '@/domain/show/eventAccess';
import type { DiscoveryContentProviderOptions } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { ShowListContentProvider } from './ShowListContentProvider';

/** The row of live and upcoming shows. */
export class AllShowsContentProvider extends ShowListContentProvider {
  constructor(
    serviceFactory: ServiceFactory,
    navigation: RootNavigation,
    options: DiscoveryContentProviderOptions = {},
  ) {
    const { eventId, categoryRowId } = options;
    const fetchShows = async () =>
      isVivadaGivenEvent(eventId)
        ? { data: [] }
        : serviceFactory.discoveryService.discoveryApiControllerGetDiscoveryRowShows({
            eventId,
            categoryRowId,
          });
    const list = { key: 'allShows', title: 'Live Events Calendar', fetchShows };
    super(list, serviceFactory, navigation, options);
  }
}

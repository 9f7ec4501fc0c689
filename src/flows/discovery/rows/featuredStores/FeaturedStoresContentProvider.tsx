import { map, type Observable } from 'rxjs';
import type { RootNavigation } from '@/components/navigation/routes';
import type { Store } from '@/domain/show/Store';
import { DiscoveryShowListContentLoader } from '@/flows/discovery/cards/DiscoveryShowListContentLoader';
import {
  type ContentLoaderProps,
  DiscoveryContentProviderBase,
  type DiscoveryContentProviderOptions,
} from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { apiServerOurPicksForYouToStoreFront } from '@/services/converters/apiServerOurPicksForYouToStoreFront';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { FeaturedStoresDiscoveryContent } from './FeaturedStoresDiscoveryContent';

/** The row of stores that the marketplace recommends to the viewer. */
export class FeaturedStoresContentProvider extends DiscoveryContentProviderBase {
  readonly featuredStores$: Observable<Store[]>;

  constructor(
    serviceFactory: ServiceFactory,
    navigation: RootNavigation,
    options: DiscoveryContentProviderOptions = {},
  ) {
    super('featuredStores', serviceFactory, navigation, options);
    const { eventId, limit, categoryRowId, blockedUserIdSet } = options;
    this.featuredStores$ = this.refreshedList(async () => {
      const picks = { eventId, limit, categoryRowId };
      const { data } = await this.discoveryService.discoveryApiControllerOurPicksForYou(picks);
      return data.map(apiServerOurPicksForYouToStoreFront).filter(({ id }) => !blockedUserIdSet?.has(id));
    });
  }

  available$() {
    return this.featuredStores$.pipe(map((stores) => stores.length > 0));
  }

  renderContent() {
    return <FeaturedStoresDiscoveryContent featuredStores$={this.featuredStores$} />;
  }

  renderContentLoader(props: ContentLoaderProps) {
    return <DiscoveryShowListContentLoader {...props} />;
  }
}

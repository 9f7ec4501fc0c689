import { map, type Observable } from 'rxjs';
import type { RootNavigation } from '@/components/navigation/routes';
import type { FeaturedEvent } from '@/domain/show/FeaturedEvent';
import {
  type ContentLoaderProps,
  DiscoveryContentProviderBase,
  type DiscoveryContentProviderOptions,
} from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { apiServerBaseShowEventItemToShowEvent } from '@/services/converters/shows';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { DiscoveryFeaturedEventsContentLoader } from './DiscoveryFeaturedEventsContentLoader';
import { FeaturedEventsDiscoveryContent } from './FeaturedEventsDiscoveryContent';

export class FeaturedEventsContentProvider extends DiscoveryContentProviderBase {
  readonly featuredEvents$: Observable<FeaturedEvent[]>;

  constructor(
    serviceFactory: ServiceFactory,
    navigation: RootNavigation,
    options?: DiscoveryContentProviderOptions,
  ) {
    super('featuredEvents', serviceFactory, navigation, options);
    this.featuredEvents$ = this.refreshedList(async () => {
      const { data } = await this.discoveryService.discoveryApiControllerGetDiscoveryFeaturedEvents();
      return data.map(({ id, event, isLive }) => ({
        ...apiServerBaseShowEventItemToShowEvent({ id, ...event }),
        isLive,
      }));
    });
  }

  available$() {
    return this.featuredEvents$.pipe(map((events) => events.length > 0));
  }

  renderContent() {
    return <FeaturedEventsDiscoveryContent featuredEvents$={this.featuredEvents$} />;
  }

  renderContentLoader(props: ContentLoaderProps) {
    return <DiscoveryFeaturedEventsContentLoader {...props} />;
  }
}

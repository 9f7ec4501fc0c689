import { map, type Observable } from 'rxjs';
import type { RootNavigation } from '@/components/navigation/routes';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import {
  type ContentLoaderProps,
  DiscoveryContentProviderBase,
  type DiscoveryContentProviderOptions,
} from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { AvailableShowsDiscoveryContent } from './AvailableShowsDiscoveryContent';
import { AvailableShowsPlaceholder } from './AvailableShowsPlaceholder';
import { getAvailableShowPageSize } from './availableShowPageSize';
import { fetchAvailableShows } from './fetchAvailableShows';

/** A row of avatars: the sellers with a live or upcoming show. */
export class AvailableShowsContentProvider extends DiscoveryContentProviderBase {
  readonly availableShows$: Observable<CurrentShow[]>;

  constructor(
    serviceFactory: ServiceFactory,
    navigation: RootNavigation,
    options: DiscoveryContentProviderOptions = {},
  ) {
    super('availableShows', serviceFactory, navigation, options);
    this.availableShows$ = this.firstPage(() =>
      fetchAvailableShows(serviceFactory, options, { pageNo: 1, pageSize: getAvailableShowPageSize() }),
    );
  }

  available$() {
    return this.availableShows$.pipe(map((shows) => shows.length > 0));
  }

  renderContent() {
    const { eventId, categoryRowId, blockedUserIdSet } = this.options;
    return (
      <AvailableShowsDiscoveryContent
        availableShows$={this.availableShows$}
        eventId={eventId}
        categoryRowId={categoryRowId}
        blockedUserIdSet={blockedUserIdSet}
      />
    );
  }

  renderContentLoader(props: ContentLoaderProps) {
    return <AvailableShowsPlaceholder {...props} />;
  }
}

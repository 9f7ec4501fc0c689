import { exhaustMap, filter, map, type Observable, of, shareReplay, takeWhile } from 'rxjs';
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

/** Who is on air or comes next, one round picture each. */
export class AvailableShowsContentProvider extends DiscoveryContentProviderBase {
  /** The first page, read once. */
  readonly availableShows$: Observable<CurrentShow[]>;

  constructor(
    serviceFactory: ServiceFactory,
    navigation: RootNavigation,
    options: DiscoveryContentProviderOptions = {},
  ) {
    super('availableShows', serviceFactory, navigation, options);
    const failed: CurrentShow[] = [];
    const fetchFirstPage = () =>
      this.observableWithAutoRetryAndErrorSilenced(
        () =>
          fetchAvailableShows(serviceFactory, options, { pageNo: 1, pageSize: getAvailableShowPageSize() }),
        failed,
      );
    this.availableShows$ = (options.focused$ ?? of(true)).pipe(
      filter(Boolean),
      exhaustMap(fetchFirstPage),
      // Without an answer the page's next visit asks again.
      takeWhile((shows) => shows === failed, true),
      shareReplay(1),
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

import { map, type Observable } from 'rxjs';
import type { RootNavigation } from '@/components/navigation/routes';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { DiscoveryShowListContentLoader } from '@/flows/discovery/cards/DiscoveryShowListContentLoader';
import {
  type ContentLoaderProps,
  DiscoveryContentProviderBase,
  type DiscoveryContentProviderOptions,
} from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { fetchNewSellers } from './fetchNewSellers';
import { NewToKestrixV2DiscoveryContent } from './NewToKestrixV2DiscoveryContent';

/** The sellers who have come last. */
export class NewToKestrixContentProviderV2 extends DiscoveryContentProviderBase {
  /** The first page: it decides whether there is a row at all. */
  readonly shows$: Observable<CurrentShow[]>;
  /** Names the second page, once the first is there. */
  cursor?: string;

  constructor(
    serviceFactory: ServiceFactory,
    navigation: RootNavigation,
    options: DiscoveryContentProviderOptions = {},
  ) {
    super('newToKestrix', serviceFactory, navigation, options);
    const fetchFirstPage = async () => {
      const { shows, nextCursor } = await fetchNewSellers(serviceFactory, options);
      this.cursor = nextCursor;
      return shows;
    };
    this.shows$ = this.firstPage(fetchFirstPage);
  }

  available$() {
    return this.shows$.pipe(map((shows) => shows.length > 0));
  }

  renderContent() {
    const { categoryRowId, blockedUserIdSet } = this.options;
    return (
      <NewToKestrixV2DiscoveryContent
        shows$={this.shows$}
        cursor={this.cursor}
        categoryRowId={categoryRowId}
        blockedUserIdSet={blockedUserIdSet}
      />
    );
  }

  renderContentLoader(props: ContentLoaderProps) {
    return <DiscoveryShowListContentLoader {...props} />;
  }
}

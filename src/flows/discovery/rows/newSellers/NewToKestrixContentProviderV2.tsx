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

/** The row of the newest sellers. */
export class NewToKestrixContentProviderV2 extends DiscoveryContentProviderBase {
  /** The first page; if it is empty the row is hidden. */
  readonly shows$: Observable<CurrentShow[]>;
  /** Cursor of the second page; set once the first one has loaded. */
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

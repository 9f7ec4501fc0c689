import { map, type Observable } from 'rxjs';
import type { DiscoveryShow } from '@/api/models/discovery';
import type { RootNavigation } from '@/components/navigation/routes';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import {
  type ContentLoaderProps,
  DiscoveryContentProviderBase,
  type DiscoveryContentProviderOptions,
} from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { presentableShows } from '@/flows/discovery/rows/presentableShows';
import { discoveryShowItemToCurrentShow } from '@/services/converters/discoveryShows';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { DiscoveryShowsContentLoader } from './DiscoveryShowsContentLoader';
import { ShowsDiscoveryContent } from './ShowsDiscoveryContent';

interface ShowList {
  key: string;
  title: string;
  fetchShows: () => Promise<{ data: DiscoveryShow[] }>;
  isShown?: (show: CurrentShow | undefined) => boolean;
}

/** A titled row of show cards, in the server's order. */
export abstract class ShowListContentProvider extends DiscoveryContentProviderBase {
  readonly shows$: Observable<CurrentShow[]>;

  constructor(
    private readonly list: ShowList,
    serviceFactory: ServiceFactory,
    navigation: RootNavigation,
    options: DiscoveryContentProviderOptions = {},
  ) {
    super(list.key, serviceFactory, navigation, options);
    const { fetchShows, isShown = () => true } = list;
    this.shows$ = this.lastAnsweredList(async () => {
      const { data } = await fetchShows();
      const shows = data.map(discoveryShowItemToCurrentShow).filter(isShown);
      return presentableShows(shows, options.blockedUserIdSet);
    });
  }

  available$() {
    return this.shows$.pipe(map((shows) => shows.length > 0));
  }

  renderContent() {
    return <ShowsDiscoveryContent title={this.list.title} shows$={this.shows$} analyticsSource="discovery" />;
  }

  renderContentLoader(props: ContentLoaderProps) {
    return <DiscoveryShowsContentLoader {...props} />;
  }
}

import { catchError, defer, map, type Observable, of, scan, shareReplay, switchMap } from 'rxjs';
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
import { onErrorIgnore } from '@/services/errors/onErrorIgnore';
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
    const fetch$ = defer(fetchShows).pipe(
      map(({ data }) => {
        const shows = data.map(discoveryShowItemToCurrentShow).filter(isShown);
        return presentableShows(shows, options.blockedUserIdSet);
      }),
      catchError((failure) => {
        onErrorIgnore(failure);
        return of(null);
      }),
    );
    this.shows$ = this.refreshSignal$.pipe(
      switchMap(() => fetch$),
      // Without an answer the row stays as it was; one that has shown nothing yet stays hidden.
      scan((before: CurrentShow[], fresh) => fresh ?? before, []),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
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

import { map, type Observable, shareReplay, startWith } from 'rxjs';
import type { RootNavigation } from '@/components/navigation/routes';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { DiscoveryShowListContentLoader } from '@/flows/discovery/cards/DiscoveryShowListContentLoader';
import {
  type ContentLoaderProps,
  DiscoveryContentProviderBase,
  type DiscoveryContentProviderOptions,
} from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { ShowsDiscoveryContent } from '@/flows/discovery/rows/showLists/ShowsDiscoveryContent';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { myWatchlist$ } from './myWatchlist$';

/** The row with the user's watchlist. It listens to the list, so it needs no refresh. */
export class MyWatchListContentProvider extends DiscoveryContentProviderBase {
  readonly shows$: Observable<CurrentShow[]>;

  constructor(
    serviceFactory: ServiceFactory,
    navigation: RootNavigation,
    options?: DiscoveryContentProviderOptions,
  ) {
    super('myWatchList', serviceFactory, navigation, options);
    const watchList$ = myWatchlist$({ eventId: options?.eventId });
    this.shows$ = this.observableWrappedWithAutoRetryAndErrorSilenced(watchList$, []).pipe(
      startWith([]),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
  }

  available$() {
    return this.shows$.pipe(map((shows) => shows.length > 0));
  }

  renderContent() {
    return <ShowsDiscoveryContent title="My Watchlist" shows$={this.shows$} analyticsSource="watch_list" />;
  }

  renderContentLoader(props: ContentLoaderProps) {
    return <DiscoveryShowListContentLoader {...props} />;
  }
}

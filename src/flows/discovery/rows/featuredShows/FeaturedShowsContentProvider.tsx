import { BehaviorSubject, combineLatest, map, type Observable, of, shareReplay } from 'rxjs';
import type { DiscoveryShow } from '@/api/models/discovery';
import type { RootNavigation } from '@/components/navigation/routes';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { isVivadaGivenEvent } from '@/domain/show/eventAccess';
import {
  type ContentLoaderProps,
  DiscoveryContentProviderBase,
  type DiscoveryContentProviderOptions,
} from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { presentableShows } from '@/flows/discovery/rows/presentableShows';
import { joinShows } from '@/flows/showcase/showEnd/visibleShows/showFilters';
import { discoveryShowItemToCurrentShow } from '@/services/converters/discoveryShows';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { eventCoverShow } from '@/services/shows/eventCoverShow';
import { FeaturedShowsContentLoader } from './FeaturedShowsContentLoader';
import { FeaturedShowsDiscoveryContent } from './FeaturedShowsDiscoveryContent';

/** The row of large show cards at the top of an event's page. */
export class FeaturedShowsContentProvider extends DiscoveryContentProviderBase {
  readonly shows$: Observable<CurrentShow[]>;
  /** Whether the viewer is paying in the preview: the row then stays, even if its last show has ended. */
  readonly isPaying$ = new BehaviorSubject(false);

  constructor(
    serviceFactory: ServiceFactory,
    navigation: RootNavigation,
    options: DiscoveryContentProviderOptions = {},
  ) {
    super('featuredShows', serviceFactory, navigation, options);
    const { eventId } = options;
    const shows$ = eventId ? this.getEventFeaturedShows$(eventId) : this.getFeaturedShows$();
    const cover$ = eventId
      ? this.observableWrappedWithAutoRetryAndErrorSilenced<CurrentShow[]>(eventCoverShow(eventId), [])
      : of([]);
    this.shows$ = combineLatest([cover$, shows$], joinShows).pipe(
      shareReplay({ bufferSize: 1, refCount: true }),
    );
  }

  private async showsOf(response: Promise<{ data: DiscoveryShow[] }>) {
    const { data } = await response;
    return presentableShows(data.map(discoveryShowItemToCurrentShow), this.options.blockedUserIdSet);
  }

  private getFeaturedShows$() {
    const { eventId } = this.options;
    const fetch = () =>
      this.showsOf(this.discoveryService.discoveryApiControllerGetDiscoveryShows({ eventId }));
    return this.refreshed(fetch);
  }

  /** Events without the row "Live Events Calendar" show all of their shows here. */
  private getEventFeaturedShows$(eventId: string) {
    if (!isVivadaGivenEvent(eventId)) return this.getFeaturedShows$();
    return combineLatest([this.getLiveShows$(eventId), this.getDiscoveryRowShows$(eventId)], joinShows);
  }

  private getLiveShows$(eventId: string) {
    return this.lastAnsweredList(() =>
      this.showsOf(this.discoveryService.discoveryApiControllerGetLiveShowsByEventId({ eventId })),
    ).pipe(map((shows) => shows.filter(({ type }) => type === 'liveShow')));
  }

  private getDiscoveryRowShows$(eventId: string) {
    return this.lastAnsweredList(() =>
      this.showsOf(this.discoveryService.discoveryApiControllerGetDiscoveryRowShows({ eventId })),
    );
  }

  available$() {
    return combineLatest([this.shows$, this.isPaying$]).pipe(
      map(([shows, isPaying]) => isPaying || shows.length > 0),
    );
  }

  renderContent() {
    return <FeaturedShowsDiscoveryContent shows$={this.shows$} isPaying$={this.isPaying$} />;
  }

  renderContentLoader(props: ContentLoaderProps) {
    return <FeaturedShowsContentLoader {...props} />;
  }
}

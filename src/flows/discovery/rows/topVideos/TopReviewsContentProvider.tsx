import { map, type Observable } from 'rxjs';
import type { RootNavigation } from '@/components/navigation/routes';
import type { AnyVideo } from '@/domain/anyVideo/AnyVideo';
import {
  type ContentLoaderProps,
  DiscoveryContentProviderBase,
  type DiscoveryContentProviderOptions,
} from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { safeConvertTopReviewItemToVideoMessageInfo } from '@/services/videos/safeConvertTopReviewItemToVideoMessageInfo';
import { DiscoveryTopVideosContentLoader } from './DiscoveryTopVideosContentLoader';
import { TopReviewsDiscoveryContent } from './TopReviewsDiscoveryContent';

/** The row of buyers' video reviews. */
export class TopReviewsContentProvider extends DiscoveryContentProviderBase {
  readonly topReviews$: Observable<AnyVideo[]>;

  constructor(
    serviceFactory: ServiceFactory,
    navigation: RootNavigation,
    options: DiscoveryContentProviderOptions = {},
  ) {
    super('topReviews', serviceFactory, navigation, options);
    const { categoryRowId, blockedUserIdSet } = options;
    this.topReviews$ = this.refreshedList<AnyVideo>(async () => {
      const { data } = await this.discoveryService.discoveryApiControllerTopReviewsRow({ categoryRowId });
      return data
        .map(safeConvertTopReviewItemToVideoMessageInfo)
        .filter(({ author }) => !author || !blockedUserIdSet?.has(author.id));
    });
  }

  available$() {
    return this.topReviews$.pipe(map((reviews) => reviews.length > 0));
  }

  renderContent() {
    return <TopReviewsDiscoveryContent topReviews$={this.topReviews$} focused$={this.options.focused$} />;
  }

  renderContentLoader(props: ContentLoaderProps) {
    return <DiscoveryTopVideosContentLoader {...props} />;
  }
}

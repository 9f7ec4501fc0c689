import { of, ReplaySubject } from 'rxjs';
import type { RootNavigation } from '@/components/navigation/routes';
import {
  type ContentLoaderProps,
  DiscoveryContentProviderBase,
  type DiscoveryContentProviderOptions,
} from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { DiscoveryFeaturedProductsContentLoader } from './DiscoveryFeaturedProductsContentLoader';
import { FeaturedProductsDiscoveryContent } from './FeaturedProductsDiscoveryContent';

let providersMade = 0;

/** Featured products, or those of an event's shows. The row loads them itself, so it is always available. */
export class FeaturedProductsContentProvider extends DiscoveryContentProviderBase {
  override readonly hasContent$ = new ReplaySubject<boolean>(1);
  /** A new key for each provider remounts the row: the old one may show products of a seller blocked meanwhile. */
  private readonly serial = providersMade++;
  private readonly onLoaded = (hasProducts: boolean) => this.hasContent$.next(hasProducts);

  constructor(
    serviceFactory: ServiceFactory,
    navigation: RootNavigation,
    options: DiscoveryContentProviderOptions = {},
  ) {
    super('featuredProducts', serviceFactory, navigation, options);
  }

  available$() {
    return of(true);
  }

  renderContent() {
    const { eventId, categoryRowId, blockedUserIdSet } = this.options;
    return (
      <FeaturedProductsDiscoveryContent
        key={this.serial}
        eventId={eventId}
        categoryRowId={categoryRowId}
        blockedUserIdSet={blockedUserIdSet}
        onLoaded={this.onLoaded}
      />
    );
  }

  renderContentLoader(props: ContentLoaderProps) {
    return <DiscoveryFeaturedProductsContentLoader {...props} />;
  }
}

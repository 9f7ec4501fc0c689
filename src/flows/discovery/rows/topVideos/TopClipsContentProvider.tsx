import { of } from 'rxjs';
import type { RootNavigation } from '@/components/navigation/routes';
import {
  type ContentLoaderProps,
  DiscoveryContentProviderBase,
  type DiscoveryContentProviderOptions,
} from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import type { ServiceFactory } from '@/services/registry/serviceFactory';
import { DiscoveryTopVideosContentLoader } from './DiscoveryTopVideosContentLoader';
import { TopClipsDiscoveryContent } from './TopClipsDiscoveryContent';

/** The row of sellers' newest clips. */
export class TopClipsContentProvider extends DiscoveryContentProviderBase {
  constructor(
    serviceFactory: ServiceFactory,
    navigation: RootNavigation,
    options?: DiscoveryContentProviderOptions,
  ) {
    super('topClips', serviceFactory, navigation, options);
  }

  available$() {
    return of(true);
  }

  renderContent() {
    return <TopClipsDiscoveryContent focused$={this.options.focused$} />;
  }

  renderContentLoader(props: ContentLoaderProps) {
    return <DiscoveryTopVideosContentLoader {...props} />;
  }
}

import { useIsKesClipsFeatureEnabled } from '@/services/publicConfig/useIsKesClipsFeatureEnabled';
import { AvailableShowsContentProvider } from './availableShows/AvailableShowsContentProvider';
import { FeaturedEventsContentProvider } from './featuredEvents/FeaturedEventsContentProvider';
import { FeaturedProductsContentProvider } from './featuredProducts/FeaturedProductsContentProvider';
import { FeaturedStoresContentProvider } from './featuredStores/FeaturedStoresContentProvider';
import { MyWatchListContentProvider } from './myWatchList/MyWatchListContentProvider';
import { NewToKestrixContentProviderV2 } from './newSellers/NewToKestrixContentProviderV2';
import { AllShowsContentProvider } from './showLists/AllShowsContentProvider';
import { TopClipsContentProvider } from './topVideos/TopClipsContentProvider';
import { TopReviewsContentProvider } from './topVideos/TopReviewsContentProvider';
import { useContentProviders } from './useContentProviders';

const rows = [
  AvailableShowsContentProvider,
  FeaturedStoresContentProvider,
  NewToKestrixContentProviderV2,
  AllShowsContentProvider,
  TopClipsContentProvider,
  FeaturedEventsContentProvider,
  FeaturedProductsContentProvider,
  TopReviewsContentProvider,
  MyWatchListContentProvider,
];
const rowsWithoutClips = rows.filter((Row) => Row !== TopClipsContentProvider);

/** The rows of the discovery page, for all categories or for one. */
export const useConfiguredDiscoveryContentProviders = (
  category: { categoryRowId?: string; categoryUrlCode?: string } = {},
) => useContentProviders(useIsKesClipsFeatureEnabled() ? rows : rowsWithoutClips, category);

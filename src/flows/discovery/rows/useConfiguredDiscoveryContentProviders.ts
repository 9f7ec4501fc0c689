import { AvailableShowsContentProvider } from './availableShows/AvailableShowsContentProvider';
import { FeaturedEventsContentProvider } from './featuredEvents/FeaturedEventsContentProvider';
import { FeaturedStoresContentProvider } from './featuredStores/FeaturedStoresContentProvider';
import { MyWatchListContentProvider } from './myWatchList/MyWatchListContentProvider';
import { AllShowsContentProvider } from './showLists/AllShowsContentProvider';
import { useContentProviders } from './useContentProviders';

const rows = [
  AvailableShowsContentProvider,
  FeaturedStoresContentProvider,
  AllShowsContentProvider,
  FeaturedEventsContentProvider,
  MyWatchListContentProvider,
];

/** The rows of the discovery home, also of one category. */
export const useConfiguredDiscoveryContentProviders = (
  category: { categoryRowId?: string; categoryUrlCode?: string } = {},
) => useContentProviders(rows, category);

import { AvailableShowsContentProvider } from './availableShows/AvailableShowsContentProvider';
import { FeaturedStoresContentProvider } from './featuredStores/FeaturedStoresContentProvider';
import { AllShowsContentProvider } from './showLists/AllShowsContentProvider';
import { LiveShowsContentProvider } from './showLists/LiveShowsContentProvider';
import { useContentProviders } from './useContentProviders';

const rows = [
  AvailableShowsContentProvider,
  AllShowsContentProvider,
  FeaturedStoresContentProvider,
  LiveShowsContentProvider,
];

/** The rows of one event's page. */
export const useEventDiscoveryContentProviders = (eventId: string) => useContentProviders(rows, { eventId });

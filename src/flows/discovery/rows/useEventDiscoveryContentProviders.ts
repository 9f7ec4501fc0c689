import { useDiscoveryConfig } from '@/services/publicConfig/useDiscoveryConfig';
import { AvailableShowsContentProvider } from './availableShows/AvailableShowsContentProvider';
import { FeaturedProductsContentProvider } from './featuredProducts/FeaturedProductsContentProvider';
import { FeaturedShowsContentProvider } from './featuredShows/FeaturedShowsContentProvider';
import { FeaturedStoresContentProvider } from './featuredStores/FeaturedStoresContentProvider';
import { AllShowsContentProvider } from './showLists/AllShowsContentProvider';
import { LiveShowsContentProvider } from './showLists/LiveShowsContentProvider';
import { useContentProviders } from './useContentProviders';

const lowerRows = [
  AllShowsContentProvider,
  FeaturedStoresContentProvider,
  LiveShowsContentProvider,
  FeaturedProductsContentProvider,
];
const withFeaturedShows = [FeaturedShowsContentProvider, ...lowerRows];
const withAvailableShows = [AvailableShowsContentProvider, ...lowerRows];

/** The rows of one event's page. */
export const useEventDiscoveryContentProviders = (eventId: string) => {
  const isFeatured = useDiscoveryConfig()?.use_featured_show_impl_for_event;
  return useContentProviders(isFeatured ? withFeaturedShows : withAvailableShows, { eventId });
};

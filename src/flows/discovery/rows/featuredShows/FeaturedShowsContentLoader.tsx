import { memo } from 'react';
import type { ContentLoaderProps } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { CardRowLoader } from '@/flows/discovery/rows/loaders/CardRowLoader';
import { useFeaturedShowsMetrics } from './useFeaturedShowsMetrics';

export const FeaturedShowsContentLoader = memo((props: ContentLoaderProps) => (
  <CardRowLoader {...props} metrics={useFeaturedShowsMetrics()} />
));

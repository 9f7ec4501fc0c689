import { memo } from 'react';
import type { ContentLoaderProps } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { CardRowLoader } from '@/flows/discovery/rows/loaders/CardRowLoader';
import { useDiscoveryShowsMetrics } from './useDiscoveryShowsMetrics';

export const DiscoveryShowsContentLoader = memo((props: ContentLoaderProps) => (
  <CardRowLoader {...props} metrics={useDiscoveryShowsMetrics()} />
));

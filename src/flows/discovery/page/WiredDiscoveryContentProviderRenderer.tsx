import { memo } from 'react';
import { View } from 'react-native';
import { withErrorBoundary } from '@/components/errors/withErrorBoundary';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { DiscoveryContentProviderBase } from '@/flows/discovery/rows/DiscoveryContentProviderBase';
import { isRowAvailable$ } from '@/flows/discovery/rows/isRowAvailable$';
import { useDiscoveryContentLoader } from '@/flows/discovery/rows/loaders/useDiscoveryContentLoader';
import { useLocalObservable } from '@/services/observables/useLocalObservable';

interface RendererProps {
  provider: DiscoveryContentProviderBase;
  containerWidth: number;
}

const Row = ({ provider, containerWidth }: RendererProps) => {
  const { rpx } = useResponsiveContext();
  const { simulateLoadingState } = useDiscoveryContentLoader();
  const isAvailable = useLocalObservable(() => isRowAvailable$(provider), [provider]);
  if (isAvailable === undefined || simulateLoadingState)
    return <View style={{ marginBottom: rpx(15) }}>{provider.renderContentLoader({ containerWidth })}</View>;
  return isAvailable ? provider.renderContent() : null;
};

/** One row of a discovery page: its placeholder first, then its content, or nothing at all. */
export const WiredDiscoveryContentProviderRenderer = memo(withErrorBoundary(Row));

import { Suspense } from 'react';
import { lazy } from '@/components/navigation/lazy';
import { useDiscoveryContext } from '@/flows/discovery/contexts/useDiscoveryContext';
import { useDiscoveryMetrics } from '@/flows/discovery/useDiscoveryMetrics';
import { featureFlags } from '@/services/publicConfig/featureFlags';
import { DiscoveryHomeContent } from './DiscoveryHomeContent';
import { DiscoveryHomeLoader } from './DiscoveryHomeLoader';

const DiscoveryPagerView = lazy(() => import('./DiscoveryPagerView'));

export const DiscoveryMainContent = () => {
  const { categoryUrlCode } = useDiscoveryContext();
  const { mainContentWidth, mainContentHeight } = useDiscoveryMetrics();
  return (
    <Suspense fallback={<DiscoveryHomeLoader width={mainContentWidth} />}>
      {featureFlags.discoveryPagerViewEnabled ? (
        <DiscoveryPagerView width={mainContentWidth} height={mainContentHeight} />
      ) : (
        <DiscoveryHomeContent key={categoryUrlCode} width={mainContentWidth} />
      )}
    </Suspense>
  );
};

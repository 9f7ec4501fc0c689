import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useDiscoveryMetrics } from '@/flows/discovery/useDiscoveryMetrics';
import { isWeb } from '@/services/environment';

/** The preview's height, which always leaves space for the row below. */
export const usePreviewHeight = () => {
  const { rpx, mainContentHeight } = useAppLayoutContext();
  const { navBarHeight } = useDiscoveryMetrics();
  const room = mainContentHeight - navBarHeight;
  return Math.min(room - rpx(115), Math.max(rpx(isWeb ? 600 : 510), 0.65 * room));
};

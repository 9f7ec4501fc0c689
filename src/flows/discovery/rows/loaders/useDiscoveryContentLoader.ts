import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useContentLoaderColors } from '@/components/lists/useContentLoaderColors';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';

/** Shows every row's placeholder and never its content. */
const simulateLoadingState = safeMarkDevFlag(false);

/** What the placeholders of all rows have in common. */
export const useDiscoveryContentLoader = () => {
  const { rpx } = useResponsiveContext();
  const colors = useContentLoaderColors();
  return {
    simulateLoadingState,
    titleHeight: rpx(18),
    titleContainerHeight: rpx(40),
    ...colors,
  };
};

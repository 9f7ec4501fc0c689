import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useContentLoaderColors } from '@/components/lists/useContentLoaderColors';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';

/** For development: if true, all rows show only their placeholders. */
const simulateLoadingState = safeMarkDevFlag(false);

/** Sizes and colours that the placeholders of all rows share. */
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

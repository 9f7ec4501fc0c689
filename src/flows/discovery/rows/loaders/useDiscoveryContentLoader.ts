import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { safeMarkDevFlag } from '@/services/debugFlags/safeMarkDevFlag';

/** Shows every row's placeholder and never its content. */
const simulateLoadingState = safeMarkDevFlag(false);

/** What the placeholders of all rows have in common. */
export const useDiscoveryContentLoader = () => {
  const { rpx } = useResponsiveContext();
  const isDarkMode = useIsDarkMode();
  return {
    simulateLoadingState,
    titleHeight: rpx(18),
    titleContainerHeight: rpx(40),
    bgColor: isDarkMode ? '#131313' : '#dfdfdf',
    fgColor: isDarkMode ? '#222' : Colors.Gray8,
  };
};

import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useResponsiveContext } from './useResponsiveContext';

/** Height of the bottom tab bar. Pages leave this much free at their lower end. */
export const useBottomTabsHeight = () => {
  const { rpx } = useResponsiveContext();
  return Math.round(useSafeAreaInsets().bottom + rpx(60));
};

import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useResponsiveContext } from './useResponsiveContext';

/** Pages keep this much room at the bottom clear of their content. */
export const useBottomTabsHeight = () => {
  const { rpx } = useResponsiveContext();
  return Math.round(useSafeAreaInsets().bottom + rpx(60));
};

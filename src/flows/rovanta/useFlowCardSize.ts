import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** The size of a flow's card on wide layouts. `tallest` is its maximum height, before scaling with `rpx`. */
export const useFlowCardSize = (tallest: number) => {
  const { rpx } = useResponsiveContext();
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  return { width: rpx(414), height: Math.min(rpx(tallest), height - top - bottom - rpx(88)) };
};

import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** The card of a flow on wide layouts: `tallest` design units high where the window has the room. */
export const useFlowCardSize = (tallest: number) => {
  const { rpx } = useResponsiveContext();
  const { top, bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  return { width: rpx(414), height: Math.min(rpx(tallest), height - top - bottom - rpx(88)) };
};

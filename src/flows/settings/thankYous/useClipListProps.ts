import { useIsFocused } from '@react-navigation/native';
import type { AnyVideoListLayoutMetrics } from '@/appComponents/videoCards/useAnyVideoListMetrics';
import { useAnyVideoListMetrics } from '@/appComponents/videoCards/useAnyVideoListMetrics';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useStableRef } from '@/services/observables/useStableRef';

const ROWS_IN_A_PAGE = 8;

/** How the received videos stand in their grid. */
export const useClipListProps = () => {
  const { rpx } = useResponsiveContext();
  const layoutMetrics: AnyVideoListLayoutMetrics = {
    maxColumns: 4,
    padding: rpx(10),
    cell: { margin: { top: 0, right: rpx(5), bottom: rpx(10), left: rpx(5) }, aspectRatio: 2 / 3 },
  };
  const numColumns = useAnyVideoListMetrics({ layoutMetrics }).numberOfColumns || 3;
  return {
    layoutMetrics,
    numColumns,
    pageSize: useStableRef(() => numColumns * ROWS_IN_A_PAGE),
    play: useIsFocused(),
    cellStyle: useStableRef(() => ({ borderRadius: rpx(15) })),
    tintColor: Colors.Purple,
  };
};

import { useIsFocused } from '@react-navigation/native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { usePageSize } from '@/services/paging/usePageSize';
import type { AnyVideoCardProps } from './AnyVideoCard';
import { type AnyVideoListLayoutMetrics, useAnyVideoListMetrics } from './useAnyVideoListMetrics';

const ROWS_PER_PAGE = 8;
const FEWEST_COLUMNS = 3;

/** The props for a grid of order videos on a white page. */
export const useClipListProps = (cardProps: Partial<AnyVideoCardProps>) => {
  const { rpx } = useResponsiveContext();
  const layoutMetrics: AnyVideoListLayoutMetrics = {
    maxColumns: 4,
    padding: rpx(10),
    cell: { margin: { top: 0, right: rpx(5), bottom: rpx(10), left: rpx(5) }, aspectRatio: 2 / 3, cardProps },
  };
  const numColumns = useAnyVideoListMetrics({ layoutMetrics }).numberOfColumns || FEWEST_COLUMNS;
  return {
    layoutMetrics,
    numColumns,
    pageSize: usePageSize(numColumns * ROWS_PER_PAGE),
    play: useIsFocused(),
    cellStyle: { borderRadius: rpx(15) },
    tintColor: Colors.Purple,
    cardProps,
  };
};

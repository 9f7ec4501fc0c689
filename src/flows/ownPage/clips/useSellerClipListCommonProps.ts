import { useIsFocused } from '@react-navigation/native';
import type { AnyVideoCardProps } from '@/appComponents/videoCards/AnyVideoCard';
import {
  type AnyVideoListLayoutMetrics,
  useAnyVideoListMetrics,
} from '@/appComponents/videoCards/useAnyVideoListMetrics';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { usePageSize } from '@/services/paging/usePageSize';

const ROWS_PER_PAGE = 8;
const FEWEST_COLUMNS = 3;

/** The grid layout that the storefront's video lists share. */
export const useSellerClipListCommonProps = (listKey: string, cardProps?: Partial<AnyVideoCardProps>) => {
  const { rpx } = useResponsiveContext();
  const layoutMetrics: AnyVideoListLayoutMetrics = {
    maxColumns: 4,
    padding: { horizontal: rpx(4), vertical: rpx(2) },
    cell: { baseWidth: rpx(124), margin: 0.5, aspectRatio: 137 / 195, cardProps },
  };
  const numberOfColumns = useAnyVideoListMetrics({ layoutMetrics }).numberOfColumns || FEWEST_COLUMNS;
  return {
    layoutMetrics,
    numberOfColumns,
    pageSize: usePageSize(numberOfColumns * ROWS_PER_PAGE),
    focused: useIsFocused(),
    listKey,
  };
};

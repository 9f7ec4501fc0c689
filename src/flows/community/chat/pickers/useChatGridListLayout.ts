/*
 * Fits a picker's cards into the measured size of the surrounding parent, with the same spacing
 * around the grid and between its cells.
 */
import { computeGridLayoutItemSize } from '@/components/layout/gridLayout';
import { useParentLayout } from '@/components/layout/useParentLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import type { GridSkeletonProps } from '@/components/lists/GridSkeleton';

/** Dimensions of a picker's grid in its sheet. `aspectRatio` is a card's width divided by its height. */
export const useChatGridListLayout = (aspectRatio: number, numColumns = 2): GridSkeletonProps => {
  const { rpx } = useResponsiveContext();
  // Zeros stand in until the parent has been measured, so callers get numbers from the first
  // render.
  const { width = 0, height = 0 } = useParentLayout() ?? {};
  const space = rpx(4);
  const [cellWidth] = computeGridLayoutItemSize({
    gridWidth: width,
    numberOfColumns: numColumns,
    gridPadding: space,
    cellMargin: space,
    aspectRatio,
  });
  // Height follows from width: a cell 150 wide with a ratio of 0.75 is 200 high.
  return {
    width,
    height,
    numColumns,
    cellWidth,
    cellHeight: cellWidth / aspectRatio,
    cellMargin: space,
    containerPadding: space,
    cornerRadius: rpx(12),
  };
};

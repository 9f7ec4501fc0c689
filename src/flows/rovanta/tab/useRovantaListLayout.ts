import { computeGridLayoutItemSize } from '@/components/layout/gridLayout';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useIsTabletLayout } from '@/components/layout/useIsTabletLayout';

/** Approximate width of a column, in points. */
const COLUMN = 214;
const WIDEST_FULL_GRID = 1024;

export const useRovantaListLayout = () => {
  const { rpx, mainContentWidth, isMobileLayout } = useAppLayoutContext();
  const isTablet = useIsTabletLayout();
  const containerPadding = rpx(10);
  const cellMargin = rpx(5);
  const desktopWidth =
    mainContentWidth <= WIDEST_FULL_GRID ? mainContentWidth - 2 * containerPadding : 0.75 * mainContentWidth;
  const containerWidth = isMobileLayout || isTablet ? mainContentWidth : desktopWidth;
  const numColumns = Math.min(Math.max(Math.round(containerWidth / COLUMN), 1), 6);
  const [cellWidth] = computeGridLayoutItemSize({
    gridWidth: containerWidth,
    numberOfColumns: numColumns,
    gridPadding: containerPadding,
    cellMargin,
    aspectRatio: 1,
  });
  const cellHeight = cellWidth + rpx(44);
  return {
    containerWidth,
    containerPadding,
    numColumns,
    cellWidth,
    cellHeight,
    cellMargin,
    cornerRadius: rpx(15),
  };
};

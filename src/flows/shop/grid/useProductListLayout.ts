import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { computeGridLayoutItemSize } from '@/components/layout/gridLayout';
import { useAppLayoutContext } from '@/components/layout/useAppLayoutContext';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** The width that columns should roughly have: a third of the design's phone, which is 640 pixels wide. */
const COLUMN_WIDTH = Math.ceil(640 / 3);
const MOST_COLUMNS = 6;
/** Wider pages keep a margin at both sides of the grid. */
const WIDEST_FULL_PAGE = 1024;

/** The sizes that the grid, its cells and its placeholder share. */
export const useProductListLayout = () => {
  const { rpx, isMobile, isTablet } = useResponsiveContext();
  const { mainContentWidth } = useAppLayoutContext();
  const { fontScale } = useWindowDimensions();
  return useMemo(() => {
    const containerPadding = rpx(5);
    const cellMargin = rpx(5);
    const contentWidth = mainContentWidth - 2 * containerPadding;
    const deskWidth = mainContentWidth <= WIDEST_FULL_PAGE ? contentWidth : mainContentWidth * 0.75;
    const containerWidth = isMobile || isTablet ? mainContentWidth : deskWidth;
    const numColumns = Math.min(Math.max(Math.round(containerWidth / COLUMN_WIDTH), 1), MOST_COLUMNS);
    const [cellWidth] = computeGridLayoutItemSize({
      gridWidth: containerWidth,
      numberOfColumns: numColumns,
      gridPadding: containerPadding,
      cellMargin,
      aspectRatio: 1,
    });
    // Three lines of text, which grow with the system's font size.
    const infoHeight = rpx(16) + rpx(50) * fontScale;
    return {
      containerPadding,
      cellMargin,
      contentWidth,
      containerWidth,
      numColumns,
      cellWidth,
      imageSize: cellWidth,
      infoHeight,
      cellHeight: cellWidth + infoHeight,
      cornerRadius: rpx(12),
    };
  }, [rpx, isMobile, isTablet, mainContentWidth, fontScale]);
};

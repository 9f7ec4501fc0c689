import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

/** A cell's aspect ratio on phone layouts: its width divided by its height. */
const CELL_RATIO = 86 / 121;

/** Dimensions of the grid of featured stores, for a pane of the given width. */
export const useFeaturedStoreListLayout = (width: number) => {
  const { rpx, isMobile } = useResponsiveContext();
  const numberOfColumns = isMobile ? 2 : 4;
  const containerPadding = rpx(10);
  const margin = rpx(10);
  const contentWidth = width - 2 * containerPadding;
  const cellWidth = Math.round((contentWidth + margin) / numberOfColumns - margin);
  return {
    numberOfColumns,
    containerPadding,
    margin,
    contentWidth,
    cellWidth,
    cellHeight: isMobile ? Math.round(cellWidth / CELL_RATIO) : rpx(240),
    cornerRadius: rpx(16),
  };
};

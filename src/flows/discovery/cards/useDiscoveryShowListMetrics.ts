/*
 * Computes the sizes shared by the show rows, their placeholders and the full grid, from the
 * window's size and the `rpx` scale.
 */
import { useMemo } from 'react';
import { computeGridLayoutItemSize } from '@/components/layout/gridLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';

const NARROW_WINDOW = 768;

/** Width of the lists on the discovery pages. */
const useListWidth = () => {
  const { rpx, dimens, isMobile } = useResponsiveContext();
  if (isMobile) return dimens.width;
  // Up to 768, a fixed margin is taken off; above that the list gets a share of the window, so
  // 1024 gives 750.
  return dimens.width <= NARROW_WINDOW ? dimens.width - rpx(40) : dimens.width * (750 / 1024);
};

/** Dimensions of a row of show cards or, with `fullListMode`, of the grid with all of them. */
export const useDiscoveryShowListMetrics = ({ fullListMode = false } = {}) => {
  const { rpx, dimens, isMobile } = useResponsiveContext();
  const containerWidth = useListWidth();
  const margin = rpx(10);
  // A row counts as one column, and its cards have a fixed width; the computed column width is
  // used only by the full grid.
  const numberOfColumns = !fullListMode ? 1 : isMobile ? 2 : 4;
  const [columnWidth] = computeGridLayoutItemSize({
    gridWidth: containerWidth,
    numberOfColumns,
    gridPadding: margin / 2,
    cellMargin: margin / 2,
    aspectRatio: 5 / 9,
  });
  const imageWidth = fullListMode ? columnWidth : rpx(150);
  const imageHeight = rpx(270);
  const itemWidth = imageWidth + margin;
  const itemHeight = imageHeight + (fullListMode ? margin : 0);
  // Keeps the same object until a number changes, so that it can serve as a prop or dependency.
  const itemSize = useMemo(() => ({ width: itemWidth, height: itemHeight }), [itemWidth, itemHeight]);
  // Rounding drops less than one item and the extra one makes up for it: 375 / 160 rounds to 2,
  // plus 1 is 3, and 480 covers the window.
  const numberOfContentLoaders = Math.round(dimens.width / itemWidth) + 1;
  return {
    containerWidth,
    margin,
    containerPadding: rpx(10),
    numberOfColumns,
    imageWidth,
    imageHeight,
    itemWidth,
    itemHeight,
    itemSize,
    borderRadius: rpx(12),
    numberOfContentLoaders,
    contentLoaderContainerWidth: numberOfContentLoaders * itemWidth,
  };
};

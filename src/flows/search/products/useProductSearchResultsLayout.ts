import { computeGridLayoutItemSize } from '@/components/layout/gridLayout';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useProductNameHeight } from '@/components/listings/useProductNameHeight';

/** Dimensions of the found products, for a pane of the given width. With one column they are a list, else a grid. */
export const useProductSearchResultsLayout = (gridWidth: number, numberOfColumns = 1) => {
  const { rpx } = useResponsiveContext();
  const nameHeight = useProductNameHeight();
  const margin = rpx(5);
  const containerPadding = rpx(10);
  const contentWidth = gridWidth - rpx(10);
  const [itemSize] = computeGridLayoutItemSize({
    gridWidth,
    numberOfColumns,
    cellMargin: margin,
    gridPadding: containerPadding,
    aspectRatio: 1,
  });
  const isList = numberOfColumns === 1;
  return {
    margin,
    containerPadding,
    contentWidth,
    nameHeight,
    cellWidth: isList ? contentWidth : itemSize,
    cellHeight: isList ? 100 : itemSize + nameHeight,
    imageSize: isList ? rpx(70) : itemSize,
    cornerRadius: rpx(16),
  };
};

/*
 * Draws a shimmering grid in the measurements of the product results, with a square image and a
 * name bar in each cell.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useContentLoaderColors } from '@/components/lists/useContentLoaderColors';
import { ShimmerDrawing } from '@/components/placeholders/ShimmerDrawing';
import { useProductSearchResultsLayout } from './useProductSearchResultsLayout';

interface ProductGridContentLoaderProps {
  width: number;
  numberOfColumns: number;
  style?: StyleProp<ViewStyle>;
}

export const ProductGridContentLoader = ({
  width,
  numberOfColumns,
  style,
}: ProductGridContentLoaderProps) => {
  const { rpx, dimens } = useResponsiveContext();
  const grid = useProductSearchResultsLayout(width, numberOfColumns);
  const { margin, cellWidth, cellHeight, imageSize, nameHeight, cornerRadius } = grid;
  // The extra row covers a remainder that rounding drops: a window of 800 with cells of 250 gives
  // 3 + 1 rows.
  const numberOfRows = Math.round(dimens.height / cellHeight) + 1;
  // Every cell has the margin on both sides, so neighbours are two margins apart.
  const rowHeight = cellHeight + 2 * margin;
  const shapes = Array.from({ length: numberOfRows * numberOfColumns }, (_, index) => {
    // With 3 columns, cells 100 wide and a margin of 5, index 4 is in the second column, at x =
    // 115.
    const x = (index % numberOfColumns) * (cellWidth + 2 * margin) + margin;
    const y = Math.floor(index / numberOfColumns) * rowHeight + margin;
    // The radius is half the bar's height, which rounds its ends fully.
    const name = { width: cellWidth * 0.75, height: nameHeight * 0.4, radius: nameHeight / 5 };
    return [
      { x, y, width: imageSize, height: imageSize, radius: cornerRadius },
      { x, y: y + imageSize + rpx(8), ...name },
    ];
  });
  return (
    <ShimmerDrawing
      key={width}
      width={grid.contentWidth}
      height={numberOfRows * rowHeight}
      shapes={shapes.flat()}
      {...useContentLoaderColors()}
      style={style}
    />
  );
};

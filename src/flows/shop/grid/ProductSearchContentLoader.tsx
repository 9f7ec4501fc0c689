import { type StyleProp, useWindowDimensions, type ViewStyle } from 'react-native';
import { useContentLoaderColors } from '@/components/lists/useContentLoaderColors';
import { ShimmerDrawing } from '@/components/placeholders/ShimmerDrawing';
import { useProductListLayout } from './useProductListLayout';

/** Placeholder for the first products. */
export const ProductSearchContentLoader = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { contentWidth, containerPadding, numColumns, cellWidth, cellHeight, cellMargin, cornerRadius } =
    useProductListLayout();
  const rowCount = Math.round(useWindowDimensions().height / cellHeight) + 1;
  const rowHeight = cellHeight + 2 * cellMargin;
  const shapes = Array.from({ length: rowCount * numColumns }, (_, place) => ({
    x: (place % numColumns) * (cellWidth + 2 * cellMargin) + containerPadding,
    y: Math.floor(place / numColumns) * rowHeight + containerPadding,
    width: cellWidth,
    height: cellHeight,
    radius: cornerRadius,
  }));
  return (
    <ShimmerDrawing
      key={contentWidth}
      width={contentWidth}
      height={rowCount * rowHeight}
      shapes={shapes}
      {...useContentLoaderColors()}
      style={style}
    />
  );
};

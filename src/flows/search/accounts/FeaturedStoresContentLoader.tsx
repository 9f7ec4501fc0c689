import type { StyleProp, ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useContentLoaderColors } from '@/components/lists/useContentLoaderColors';
import { ShimmerDrawing } from '@/components/placeholders/ShimmerDrawing';
import { useFeaturedStoreListLayout } from './useFeaturedStoreListLayout';

interface FeaturedStoresContentLoaderProps {
  width: number;
  style?: StyleProp<ViewStyle>;
}

export const FeaturedStoresContentLoader = ({ width, style }: FeaturedStoresContentLoaderProps) => {
  const { dimens } = useResponsiveContext();
  const grid = useFeaturedStoreListLayout(width);
  const { numberOfColumns, cellWidth, cellHeight, margin, cornerRadius } = grid;
  const numberOfRows = Math.round(dimens.height / cellHeight);
  const cells = Array.from({ length: numberOfRows * numberOfColumns }, (_, index) => ({
    x: (index % numberOfColumns) * (cellWidth + margin),
    y: Math.floor(index / numberOfColumns) * (cellHeight + margin),
    width: cellWidth,
    height: cellHeight,
    radius: cornerRadius,
  }));
  return (
    <ShimmerDrawing
      key={width}
      width={grid.contentWidth}
      height={numberOfRows * (cellHeight + margin)}
      shapes={cells}
      {...useContentLoaderColors()}
      style={style}
    />
  );
};

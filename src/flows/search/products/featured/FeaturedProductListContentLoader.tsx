import type { StyleProp, ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useContentLoaderColors } from '@/components/lists/useContentLoaderColors';
import { ShimmerDrawing } from '@/components/placeholders/ShimmerDrawing';
import { useFeaturedProductsLayout } from './useFeaturedProductsLayout';

interface FeaturedProductListContentLoaderProps {
  width: number;
  style?: StyleProp<ViewStyle>;
}

export const FeaturedProductListContentLoader = ({ width, style }: FeaturedProductListContentLoaderProps) => {
  const { height } = useResponsiveContext().dimens;
  const { cellWidth, cellHeight, margin, cornerRadius } = useFeaturedProductsLayout(width);
  const cards = Array.from({ length: Math.round(height / cellHeight) }, (_, index) => ({
    x: 0,
    y: index * (cellHeight + margin),
    width: cellWidth,
    height: cellHeight,
    radius: cornerRadius,
  }));
  return (
    <ShimmerDrawing
      key={width}
      width={cellWidth}
      height={height}
      shapes={cards}
      {...useContentLoaderColors()}
      style={style}
    />
  );
};

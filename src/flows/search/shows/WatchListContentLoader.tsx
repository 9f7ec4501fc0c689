import { ScrollView, type StyleProp, type ViewStyle } from 'react-native';
import { useIsMobileLayout } from '@/components/layout/useIsMobileLayout';
import { useContentLoaderColors } from '@/components/lists/useContentLoaderColors';
import { ShimmerDrawing } from '@/components/placeholders/ShimmerDrawing';
import { useWatchListLayout } from './useWatchListLayout';

interface WatchListContentLoaderProps {
  width: number;
  style?: StyleProp<ViewStyle>;
}

export const WatchListContentLoader = ({ width, style }: WatchListContentLoaderProps) => {
  const row = useWatchListLayout(width);
  const { cellWidth, cellHeight, margin, containerPadding, cornerRadius } = row;
  const cards = Array.from({ length: Math.round(row.numberOfColumns) }, (_, index) => ({
    x: index * (cellWidth + margin),
    y: 0,
    width: cellWidth,
    height: cellHeight,
    radius: cornerRadius,
  }));
  const paddingRight = useIsMobileLayout() ? 0 : containerPadding;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={style}
      contentContainerStyle={{ paddingLeft: containerPadding, paddingRight }}
    >
      <ShimmerDrawing
        width={row.contentWidth}
        height={cellHeight}
        shapes={cards}
        {...useContentLoaderColors()}
      />
    </ScrollView>
  );
};

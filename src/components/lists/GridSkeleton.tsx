import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PlaceholderShape } from '@/components/placeholders/PlaceholderShape';

export interface GridSkeletonProps {
  width: number;
  height: number;
  containerPadding: number;
  cellWidth: number;
  cellHeight: number;
  cellMargin: number;
  cornerRadius: number;
  numColumns: number;
}

/** Grey tiles where the cells of a grid will be. */
export const GridSkeleton = ({
  width,
  height,
  containerPadding,
  cellWidth,
  cellHeight,
  cellMargin,
  cornerRadius,
  numColumns,
  style,
}: GridSkeletonProps & { style?: StyleProp<ViewStyle> }) => {
  const rowCount = Math.round(height / cellHeight) * 2;
  const rowHeight = cellHeight + 2 * cellMargin;
  const tiles = Array.from({ length: rowCount * numColumns }, (_, index) => ({
    left: (index % numColumns) * (cellWidth + 2 * cellMargin) + containerPadding,
    top: Math.floor(index / numColumns) * rowHeight + containerPadding,
  }));
  return (
    <View
      aria-busy
      aria-label="Loading"
      style={[{ width: width - containerPadding, height: rowCount * rowHeight }, style]}
    >
      {tiles.map((place) => (
        <PlaceholderShape
          key={`${place.left}-${place.top}`}
          color="#333"
          highlight="#222"
          speed={2}
          style={[
            { position: 'absolute', width: cellWidth, height: cellHeight, borderRadius: cornerRadius },
            place,
          ]}
        />
      ))}
    </View>
  );
};

/*
 * Draws shimmering placeholder rows, enough to fill about one window height. The row tops are
 * computed once and used twice: for the picture and bars inside a single ShimmerDrawing, and for
 * the outlined frames laid over it. Both must keep using the same tops, or the frames drift away
 * from their contents.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { useContentLoaderColors } from '@/components/lists/useContentLoaderColors';
import { type DrawnShape, ShimmerDrawing } from '@/components/placeholders/ShimmerDrawing';

interface ResultRowsLoaderProps {
  cellWidth: number;
  cellHeight: number;
  cornerRadius: number;
  /** Space below each row. */
  margin: number;
  picture: { width: number; height: number; radius: number };
  style?: StyleProp<ViewStyle>;
}

/** Text placeholders beside the picture: their share of the row's width, and their offset from the picture's top. */
const BARS = [
  { share: 91 / 355, top: 7 },
  { share: 201 / 355, top: 27 },
  { share: 123 / 355, top: 43 },
  { share: 91 / 355, top: 59 },
];

/** Placeholder for a window full of search results, each with a picture and some text. */
export const ResultRowsLoader = ({
  cellWidth,
  cellHeight,
  cornerRadius,
  margin,
  picture,
  style,
}: ResultRowsLoaderProps) => {
  const { rpx, dimens } = useResponsiveContext();
  const { bgColor, fgColor } = useContentLoaderColors();
  // The top of each row. A window 800 high with cells of 100 and a margin of 10 gives 8 rows, at
  // 0, 110 and so on to 770.
  const rows = Array.from(
    { length: Math.round(dimens.height / cellHeight) },
    (_, row) => row * (cellHeight + margin),
  );
  const x = rpx(12);
  const shapes = rows.flatMap((rowTop): DrawnShape[] => {
    // Centres the picture vertically: one 80 high in a cell of 100 starts 10 below the row's top.
    const y = rowTop + (cellHeight - picture.height) / 2;
    // Widths grow with the cell while heights and offsets follow rpx, so a cell 710 wide has a
    // first bar of 182.
    const bars = BARS.map(({ share, top }) => ({
      x: x + picture.width + rpx(11),
      y: y + rpx(top),
      width: share * cellWidth,
      height: rpx(10),
      radius: rpx(3),
    }));
    return [{ x, y, ...picture }, ...bars];
  });
  // The key mounts a new drawing whenever the cell width changes.
  return (
    <View style={style}>
      <ShimmerDrawing
        key={cellWidth}
        width={cellWidth}
        height={rows.length * (cellHeight + margin)}
        shapes={shapes}
        bgColor={bgColor}
        fgColor={fgColor}
      />
      {rows.map((top) => (
        <View
          key={top}
          style={[
            styles.frame,
            { top, height: cellHeight, borderRadius: cornerRadius, borderColor: bgColor },
          ]}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ frame: { position: 'absolute', left: 0, right: 0, borderWidth: 2 } });

/*
 * Draws two round arrow buttons in a column and reports presses through callbacks. It keeps no
 * position of its own: the parent says whether each direction exists and does the moving. A button
 * without a target stays mounted, but is made transparent and hidden from assistive technology.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { Circle } from 'react-native-svg';
import { drawIcon } from '@/components/icons/drawIcon';
import { LinePath } from '@/components/icons/LinePath';
import { outOfSight } from '@/components/layout/outOfSight';

/**
 * Returns an icon component for the given path. The circle fits the 24-unit grid with its outline:
 * radius 10.5 plus half of the 1.4 stroke is 11.2, so it reaches from 0.8 to 23.2.
 */
const drawArrow = (arrow: string) =>
  drawIcon({
    grid: [24, 24],
    size: [44, 44],
    fill: '#e5ff62',
    shapes: (color) => (
      <>
        <Circle cx={12} cy={12} r={10.5} fill="rgba(0, 0, 0, 0.35)" stroke={color} strokeWidth={1.4} />
        <LinePath d={arrow} color={color} width={1.6} />
      </>
    ),
  });

export const ArrowUpIcon = drawArrow('M12 16.8V7.4M7.8 11.4 12 7.2l4.2 4.2');
/**
 * This is the up arrow mirrored at the middle of the grid, y = 12: its tip lies at 16.8 instead of
 * 7.2. A change to one path needs the mirrored change in the other.
 */
export const ArrowDownIcon = drawArrow('M12 7.2v9.4M7.8 12.6l4.2 4.2 4.2-4.2');

interface AnyVideoScrollBarProps {
  /** Whether there is a previous video. If not, its button is hidden. */
  prev: boolean;
  /**
   * Follows the same rule as `prev`, for the lower button.
   */
  next: boolean;
  onPrev: () => void;
  onNext: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Buttons for the previous and the next video, for browsers on wide layouts: a mouse can't swipe. */
export const AnyVideoScrollBar = ({ prev, next, onPrev, onNext, style }: AnyVideoScrollBarProps) => (
  <View style={[styles.column, style]}>
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Previous video"
      aria-hidden={!prev}
      onPress={onPrev}
      style={!prev && [styles.unseen, outOfSight]}
    >
      <ArrowUpIcon />
    </TouchableOpacity>
    <TouchableOpacity
      accessibilityRole="button"
      aria-label="Next video"
      aria-hidden={!next}
      onPress={onNext}
      style={!next && [styles.unseen, outOfSight]}
    >
      <ArrowDownIcon />
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'space-between' },
  unseen: { opacity: 0 },
});

import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { ChevronUpIcon } from '@/components/collapsible/ChevronUpIcon';
import { useResponsiveContext } from '@/components/layout/useResponsiveContext';
import { Colors } from '@/components/look/Colors';
import { useVolatileSharedValue } from '@/flows/showcase/auction/useVolatileSharedValue';

export type CaretDirection = 'up' | 'down';

interface AuctionButtonCaretProps {
  direction?: CaretDirection;
  /** The side length of the square touch area. */
  size: number;
  onPress?: () => void;
}

const FADE = { duration: 100 };
const TURN = { duration: 150, easing: Easing.linear };

/** Opens the other prices that can be bid. */
export const AuctionButtonCaret = ({ direction, size, onPress }: AuctionButtonCaretProps) => {
  const { rpx } = useResponsiveContext();
  const [current] = useVolatileSharedValue(direction);
  const area = useAnimatedStyle(() => {
    const shown = withTiming(current.value ? 1 : 0, FADE);
    return { opacity: shown, transform: [{ scale: shown }] };
  });
  const glyph = useAnimatedStyle(() => ({
    transform: [{ rotate: withTiming(current.value === 'down' ? '180deg' : '0deg', TURN) }],
  }));
  const box = rpx(28);
  return (
    <Animated.View
      pointerEvents={direction ? 'auto' : 'none'}
      aria-hidden={!direction}
      style={[styles.area, { width: size, height: size }, area]}
    >
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel="Other prices"
        aria-expanded={direction === 'down'}
        onPress={onPress}
        style={styles.touch}
      >
        <Animated.View style={[styles.disc, { width: box, height: box, borderRadius: box / 2 }, glyph]}>
          <ChevronUpIcon size={rpx(12)} fill={Colors.White} />
        </Animated.View>
      </TouchableOpacity>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  area: { position: 'absolute', right: 0, top: 0 },
  touch: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.22)' },
});

import { memo } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { ChevronIcon } from '@/components/icons/lineIcons';
import { dropShadow } from '@/components/layout/dropShadow';

type Side = 'left' | 'right';
interface HorizontalScrollButtonsProps {
  canScroll: Record<Side, boolean>;
  size: number;
  onPress: (side: Side) => void;
}
const sides = ['left', 'right'] as const;

/** Buttons to scroll a row with the mouse. Each is only shown if there is more on its side. */
export const HorizontalScrollButtons = memo(({ canScroll, size, onPress }: HorizontalScrollButtonsProps) =>
  sides.map(
    (side) =>
      canScroll[side] && (
        <Animated.View key={side} style={[fade.in, styles.place, styles[side], { marginTop: -size / 2 }]}>
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={side === 'left' ? 'Scroll left' : 'Scroll right'}
            onPress={() => onPress(side)}
            style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}
          >
            <ChevronIcon size={size * 0.5} fill="#fff" style={side === 'left' && styles.turned} />
          </TouchableOpacity>
        </Animated.View>
      ),
  ),
);

const fade = css.create({ in: { animationName: { from: { opacity: 0 } }, animationDuration: 150 } });
const styles = StyleSheet.create({
  place: { position: 'absolute', top: '50%' },
  left: { left: 0 },
  right: { right: 0 },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(38, 38, 38, 0.88)',
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.16)',
    ...dropShadow(0, 4, 16, 'rgba(0, 0, 0, 0.5)'),
  },
  turned: { transform: [{ rotate: '180deg' }] },
});

import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { ChevronIcon } from '@/components/icons/chatIcons';
import { dropShadow } from '@/components/layout/dropShadow';

type Side = 'left' | 'right';
interface HorizontalScrollButtonProps {
  type: Side;
  size: number;
  onPress: (type: Side) => void;
  style?: StyleProp<ViewStyle>;
}

/** Moves a row whose pointer can't swipe. */
export const HorizontalScrollButton = memo(({ type, size, onPress, style }: HorizontalScrollButtonProps) => (
  <Animated.View style={[fade.in, style]}>
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={type === 'left' ? 'Scroll left' : 'Scroll right'}
      onPress={() => onPress(type)}
      style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }]}
    >
      <ChevronIcon size={size * 0.5} fill="#fff" style={type === 'left' && styles.turned} />
    </TouchableOpacity>
  </Animated.View>
));

const fade = css.create({ in: { animationName: { from: { opacity: 0 } }, animationDuration: 150 } });
const styles = StyleSheet.create({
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

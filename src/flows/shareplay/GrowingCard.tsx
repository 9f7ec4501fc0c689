import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { Keyframe } from 'react-native-reanimated';
import { Colors } from '@/components/look/Colors';
import { Shadow1Style } from '@/components/look/Shadow1Style';

const shown = { opacity: 1, transform: [{ translateX: 0 }, { translateY: 0 }, { scale: 1 }] };
const motion = (sign: number) => {
  const hidden = {
    opacity: 0,
    transform: [{ translateX: sign * 83.5 }, { translateY: sign * 28.5 }, { scale: 0.1 }],
  };
  return {
    entering: new Keyframe({ 0: hidden, 100: shown }).duration(300),
    exiting: new Keyframe({ 0: shown, 100: hidden }).duration(300),
  };
};
const motions = { bottomRight: motion(1), topLeft: motion(-1) };

interface GrowingCardProps {
  /** The card's corner that touches its button. */
  from: keyof typeof motions;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A card that grows out of a button, and shrinks back into it. */
export const GrowingCard = ({ from, style, children }: GrowingCardProps) => (
  <Animated.View {...motions[from]} role="alert" style={[styles.card, Shadow1Style, style]}>
    {children}
  </Animated.View>
);

const styles = StyleSheet.create({ card: { position: 'absolute', backgroundColor: Colors.White } });

import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { StillPlaceholderContext } from './PlaceholderShape';

interface FadeProps {
  /** Milliseconds from full to faint. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fades all placeholders inside in and out together, instead of a shimmer in each of them. */
export const Fade = ({ duration = 1000, style, children }: FadeProps) => {
  const isMotionReduced = useReducedMotion();
  return (
    <Animated.View style={[!isMotionReduced && [styles.breath, { animationDuration: duration }], style]}>
      <StillPlaceholderContext value={true}>{children}</StillPlaceholderContext>
    </Animated.View>
  );
};

const styles = css.create({
  breath: {
    animationName: { from: { opacity: 1 }, to: { opacity: 0.4 } },
    animationIterationCount: 'infinite',
    animationDirection: 'alternate',
    animationTimingFunction: 'ease-in-out',
  },
});

import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import type { PulsingGlowProps } from './PulsingGlow';
import { useIsScreenFocused } from './useIsScreenFocused';

const PAUSE = 250;

export const PulsingGlow = ({ duration = 600, style, children }: PulsingGlowProps) => {
  const isMotionReduced = useReducedMotion();
  const isPulsing = useIsScreenFocused() && !isMotionReduced;
  return (
    <Animated.View
      style={[style, styles.behind, isPulsing && [styles.pulse, { animationDuration: duration }]]}
    >
      {children}
    </Animated.View>
  );
};

const styles = css.create({
  behind: { zIndex: -1 },
  pulse: {
    animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDelay: PAUSE,
    animationIterationCount: 'infinite',
    animationDirection: 'alternate-reverse',
  },
});

import Animated, { css } from 'react-native-reanimated';
import type { PulsingGlowProps } from './PulsingGlow';
import { useIsScreenFocused } from './useIsScreenFocused';

const PAUSE = 250;

export const PulsingGlow = ({ duration = 600, style, children }: PulsingGlowProps) => (
  <Animated.View
    style={[style, styles.behind, useIsScreenFocused() && [styles.pulse, { animationDuration: duration }]]}
  >
    {children}
  </Animated.View>
);

const styles = css.create({
  behind: { zIndex: -1 },
  pulse: {
    animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDelay: PAUSE,
    animationIterationCount: 'infinite',
    animationDirection: 'alternate-reverse',
  },
});

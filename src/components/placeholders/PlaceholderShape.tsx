import { LinearGradient } from 'expo-linear-gradient';
import { createContext, type ReactNode, useContext } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Animated, { css, useReducedMotion } from 'react-native-reanimated';
import { useIsDarkMode } from '@/components/layout/useIsDarkMode';
import { absoluteFillCss } from '@/components/look/absoluteFillCss';

/** True inside a parent that already animates all shapes together: they then have no shimmer of their own. */
export const StillPlaceholderContext = createContext(false);

interface PlaceholderShapeProps {
  color?: string;
  /** The colour of the light that passes over the shape. */
  highlight?: string;
  /** How many seconds the light takes for each pass. */
  speed?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** One grey shape of a page that is still loading. */
export const PlaceholderShape = ({
  color,
  highlight,
  speed = 1.6,
  style,
  children,
}: PlaceholderShapeProps) => {
  const isDarkMode = useIsDarkMode();
  const isStill = useContext(StillPlaceholderContext);
  const isMotionReduced = useReducedMotion();
  const fill = color ?? (isDarkMode ? 'rgba(255, 255, 255, 0.09)' : 'rgba(0, 0, 0, 0.07)');
  const light = highlight ?? (isDarkMode ? 'rgba(255, 255, 255, 0.1)' : 'rgba(255, 255, 255, 0.65)');
  return (
    <View style={[{ overflow: 'hidden', backgroundColor: fill }, style]}>
      {!isStill && !isMotionReduced && (
        <Animated.View style={[absoluteFillCss, styles.sweep, { animationDuration: `${speed}s` }]}>
          <LinearGradient
            colors={['transparent', light, 'transparent']}
            start={{ x: 0, y: 0.5 }}
            end={{ x: 1, y: 0.5 }}
            style={absoluteFillCss}
          />
        </Animated.View>
      )}
      {children}
    </View>
  );
};

const styles = css.create({
  sweep: {
    animationName: {
      from: { transform: [{ translateX: '-100%' }] },
      to: { transform: [{ translateX: '100%' }] },
    },
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
});

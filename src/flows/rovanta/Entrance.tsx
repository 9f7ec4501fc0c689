import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

interface EntranceProps {
  /** In milliseconds, like `delay`. */
  duration: number;
  delay?: number;
  fromScale?: number;
  /** How far below its place the content starts, in points. */
  fromBelow?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Fades its content in. With `fromScale` the content also changes its size, with `fromBelow` it also moves up. */
export const Entrance = ({
  duration,
  delay = 0,
  fromScale = 1,
  fromBelow = 0,
  style,
  children,
}: EntranceProps) => {
  const arrived = useSharedValue(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the animation plays only once, on mount
  useEffect(() => {
    arrived.value = withDelay(delay, withTiming(1, { duration, easing: Easing.inOut(Easing.linear) }));
  }, []);
  const motion = useAnimatedStyle(() => ({
    opacity: arrived.value,
    transform: [
      { translateY: interpolate(arrived.value, [0, 1], [fromBelow, 0]) },
      { scale: interpolate(arrived.value, [0, 1], [fromScale, 1]) },
    ],
  }));
  return <Animated.View style={[style, motion]}>{children}</Animated.View>;
};

import { type ReactNode, useEffect } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';

interface EntranceProps {
  /** Where the content starts, relative to its final place. */
  from?: { x?: number; y?: number; scale?: number };
  delay?: number;
  duration?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fades and moves its content in. Not with keyframes: in browsers they would take the content out of the layout. */
export const Entrance = ({ from = {}, delay = 0, duration = 300, style, children }: EntranceProps) => {
  const { x = 0, y = 0, scale = 1 } = from;
  const progress = useSharedValue(0);
  useEffect(() => {
    progress.value = withDelay(delay, withTiming(1, { duration }));
  }, [progress, delay, duration]);
  const motion = useAnimatedStyle(() => ({
    opacity: progress.value,
    transform: [
      { translateX: x * (1 - progress.value) },
      { translateY: y * (1 - progress.value) },
      { scale: scale + (1 - scale) * progress.value },
    ],
  }));
  return (
    <Animated.View pointerEvents="box-none" style={[style, motion]}>
      {children}
    </Animated.View>
  );
};

import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import type { FadingBlurProps } from './FadingBlurProps';

const AnimatedBlur = Animated.createAnimatedComponent(BlurView);

/** In browsers, a blur has no effect inside a parent whose opacity is or was animated, so the blur itself fades. */
export const FadingBlur = ({ tint, intensity, shown }: FadingBlurProps) => {
  const faded = useAnimatedStyle(() => ({ opacity: Math.min(shown.value, 1) }));
  return (
    <AnimatedBlur
      tint={tint}
      intensity={intensity}
      pointerEvents="none"
      style={[StyleSheet.absoluteFill, faded]}
    />
  );
};

import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import type { FadingBlurProps } from './FadingBlurProps';

const AnimatedBlur = Animated.createAnimatedComponent(BlurView);

/**
 * Blurs what lies beneath its parent. It grows stronger: a moving opacity would reach the package's inner view alone, and
 * iPhones blur nothing in what is half transparent.
 */
export const FadingBlur = ({ tint, intensity, shown }: FadingBlurProps) => {
  const strength = useAnimatedProps(() => ({ intensity: intensity * Math.min(shown.value, 1) }));
  return (
    <AnimatedBlur tint={tint} animatedProps={strength} pointerEvents="none" style={StyleSheet.absoluteFill} />
  );
};

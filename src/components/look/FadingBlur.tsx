import { BlurView } from 'expo-blur';
import { StyleSheet } from 'react-native';
import Animated, { useAnimatedProps } from 'react-native-reanimated';
import type { FadingBlurProps } from './FadingBlurProps';

const AnimatedBlur = Animated.createAnimatedComponent(BlurView);

/**
 * Blurs the content behind its parent. It fades in by its intensity, not its opacity: `BlurView` would animate the
 * opacity of its inner view only, and iPhones don't blur inside a half transparent view.
 */
export const FadingBlur = ({ tint, intensity, shown }: FadingBlurProps) => {
  const strength = useAnimatedProps(() => ({ intensity: intensity * Math.min(shown.value, 1) }));
  return (
    <AnimatedBlur tint={tint} animatedProps={strength} pointerEvents="none" style={StyleSheet.absoluteFill} />
  );
};

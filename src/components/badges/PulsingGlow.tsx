import { type PropsWithChildren, useEffect } from 'react';
import { Platform, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  cancelAnimation,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withRepeat,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { isE2ETesting } from '@/services/debugFlags/isE2ETesting';
import { useIsScreenFocused } from './useIsScreenFocused';

export type PulsingGlowProps = PropsWithChildren<{
  /** How long each fade takes, in milliseconds. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
}>;

const PAUSE = 250;
// Animated shadows are too slow on Android. On iPhones, E2E tools wait until all animations end: this one never does.
const canPulse = Platform.OS === 'ios' && !isE2ETesting();

/** A glow behind live content, which fades in and out while its screen is focused. Invisible except on iOS. */
export const PulsingGlow = ({ duration = 600, style, children }: PulsingGlowProps) => {
  const opacity = useSharedValue(0);
  const isPulsing = useIsScreenFocused() && canPulse;
  useEffect(() => {
    if (!isPulsing) return;
    const rise = withTiming(1, { duration });
    const fall = withDelay(PAUSE, withTiming(0, { duration }));
    opacity.set(withSequence(rise, withRepeat(withSequence(fall, rise), -1)));
    return () => cancelAnimation(opacity);
  }, [isPulsing, duration, opacity]);
  const pulse = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  return <Animated.View style={[style, pulse]}>{children}</Animated.View>;
};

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
  /** Of one fade, in milliseconds. */
  duration?: number;
  style?: StyleProp<ViewStyle>;
}>;

const PAUSE = 250;
// Shadows are too dear on Android; walks through the phone app wait for all motion to end.
const canPulse = Platform.OS === 'ios' && !isE2ETesting();

/** Fades in and out behind what is live, while its screen is in front. */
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

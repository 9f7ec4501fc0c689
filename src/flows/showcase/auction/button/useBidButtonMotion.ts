import { useEffect, useRef } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { SafeHaptics } from '@/components/switches/SafeHaptics';

interface BidButtonMotionOptions {
  isWon: boolean;
  /** The viewer has the leading bid. */
  isLeading: boolean;
  isAnimated: boolean;
}

/** The button leaps when somebody outbids its owner, and makes room for the winner's name. */
export const useBidButtonMotion = ({ isWon, isLeading, isAnimated }: BidButtonMotionOptions) => {
  const scale = useSharedValue(1);
  const visibility = useSharedValue(isWon ? 0 : 1);
  const before = useRef({ isWon, isLeading });

  useEffect(() => {
    const { isWon: wasWon, isLeading: wasLeading } = before.current;
    before.current = { isWon, isLeading };
    if (isWon && !wasWon && isAnimated) {
      scale.value = withSequence(
        withTiming(0.9, { duration: 100, easing: Easing.in(Easing.quad) }),
        withTiming(1.1, { duration: 100, easing: Easing.out(Easing.quad) }),
      );
      visibility.value = withDelay(200, withTiming(0, { duration: 300, easing: Easing.linear }));
    } else if (isWon) visibility.value = 0;
    else {
      visibility.value = 1;
      scale.value = 1;
      if (!wasLeading || isLeading) return;
      SafeHaptics.notification();
      scale.value = withSequence(
        withTiming(0.92, { duration: 90 }),
        withSpring(1, { mass: 0.6, stiffness: 320, damping: 9 }),
      );
    }
  }, [isWon, isLeading, isAnimated, scale, visibility]);

  const animatedStyle = useAnimatedStyle(() => ({
    opacity: visibility.value,
    transform: [{ translateY: -75 * (1 - visibility.value) }, { scale: scale.value }],
  }));
  return { animatedStyle, visibility };
};

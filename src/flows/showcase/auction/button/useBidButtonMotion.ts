import { useEffect, useRef } from 'react';
import {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withSequence,
  withTiming,
} from 'react-native-reanimated';

interface BidButtonMotionOptions {
  isWon: boolean;
  isAnimated: boolean;
}

/** Hides the bid button while the winner's name replaces it, and shows it again with the next auction. */
export const useBidButtonMotion = ({ isWon, isAnimated }: BidButtonMotionOptions) => {
  const scale = useSharedValue(1);
  const visibility = useSharedValue(isWon ? 0 : 1);
  const wasWon = useRef(isWon);

  useEffect(() => {
    const isJustWon = isWon && !wasWon.current;
    wasWon.current = isWon;
    if (isJustWon && isAnimated) {
      scale.value = withSequence(
        withTiming(0.9, { duration: 100, easing: Easing.in(Easing.quad) }),
        withTiming(1.1, { duration: 100, easing: Easing.out(Easing.quad) }),
      );
      visibility.value = withDelay(200, withTiming(0, { duration: 300, easing: Easing.linear }));
    } else if (isWon) visibility.value = 0;
    else {
      visibility.value = 1;
      scale.value = 1;
    }
  }, [isWon, isAnimated, scale, visibility]);

  const animatedStyle = useAnimatedStyle(() => {
    // Once invisible, the button returns to its own place: further up it would catch taps meant for other buttons.
    const rise = visibility.value && 1 - visibility.value;
    return { opacity: visibility.value, transform: [{ translateY: -75 * rise }, { scale: scale.value }] };
  });
  return { animatedStyle, visibility };
};

import {
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { FLASHING_START, firstFlash, flashingSecond } from '@/domain/auction/countdownRing';

/** Styles that flash the last seconds in large digits, each with a pulse, in step with the countdown. */
export const useFlashing = (secondsLeft: Readonly<SharedValue<number>>, size: number) => {
  const first = useSharedValue(0);
  useAnimatedReaction(
    () => secondsLeft.value,
    (seconds) => {
      first.value = Math.max(first.value, firstFlash(seconds));
    },
  );
  const second = useDerivedValue(() => flashingSecond(secondsLeft.value, first.value));
  const overlay = useAnimatedStyle(() => ({ opacity: second.value ? 1 : 0 }));
  // Constant while nothing flashes: otherwise the invisible pulse's style would be recomputed in every frame.
  const passed = useDerivedValue(() => (second.value ? second.value - secondsLeft.value : 0));
  const pulse = useAnimatedStyle(() =>
    second.value
      ? { opacity: 0.75 * (1 - passed.value), transform: [{ scale: 1 + passed.value }] }
      : { opacity: 0, transform: [{ scale: 0 }] },
  );
  const digits = useAnimatedStyle(() => ({
    transform: [{ translateX: -size * (FLASHING_START - (second.value || FLASHING_START)) }],
  }));
  return { second, overlay, pulse, digits };
};

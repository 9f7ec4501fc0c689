import { Easing, ReduceMotion } from 'react-native-reanimated';
import type { CountDownStep } from './countDownTimerSettings';

/**
 * The timing of countdown animations. They also run if the user prefers reduced motion, which ends other animations
 * immediately.
 */
export const clockTiming = ({ duration, easing = Easing.linear }: CountDownStep & { duration: number }) => ({
  duration,
  easing,
  reduceMotion: ReduceMotion.Never,
});

import { Easing, ReduceMotion } from 'react-native-reanimated';
import type { CountDownStep } from './countDownTimerSettings';

/** The motion of what tells the time. For people who want less motion any other is over at once. */
export const clockTiming = ({ duration, easing = Easing.linear }: CountDownStep & { duration: number }) => ({
  duration,
  easing,
  reduceMotion: ReduceMotion.Never,
});

import { Easing } from 'react-native-reanimated';
import type { Timestamp } from '@/domain/basics/Timestamp';

/** The fields of a show's timer that a countdown needs. */
export interface DateTimeTimer {
  /** When the timer ends. */
  maxDate: Timestamp;
  createdAt: Timestamp;
}

export interface CountDownStep {
  /** How long the animation of each second takes, in milliseconds. */
  duration?: number;
  easing?: (progress: number) => number;
}

export interface CountDownTimerSettings {
  countdownThresholdInSeconds: number;
  durationInSeconds: number;
  startedAt: number;
  serverTimestamp: number;
  clientTimestamp: number;
  countDown: Required<CountDownStep> & { totalTimeInSeconds: number };
}

export const countDownTimerSettings = (
  end: number,
  created: number,
  { duration = 1000, easing = Easing.linear }: CountDownStep = {},
): CountDownTimerSettings => {
  const now = Date.now();
  const left = (end - now) / 1000;
  return {
    countdownThresholdInSeconds: left,
    durationInSeconds: (end - created) / 1000,
    startedAt: now,
    serverTimestamp: now,
    clientTimestamp: now,
    countDown: { easing, duration, totalTimeInSeconds: left },
  };
};

import { useEffect, useState } from 'react';
import { cancelAnimation, type SharedValue, useSharedValue, withTiming } from 'react-native-reanimated';
import { clockTiming } from './clockTiming';
import {
  type CountDownStep,
  type CountDownTimerSettings,
  countDownTimerSettings,
  type DateTimeTimer,
} from './countDownTimerSettings';

const SECOND = 1000;

/** The remaining seconds, animated on the UI thread. If the device was asleep, they jump to the right value. */
export const useCountDown = ({
  dateTimetimer,
  duration,
  easing,
}: CountDownStep & { dateTimetimer: DateTimeTimer }): [SharedValue<number>, CountDownTimerSettings] => {
  const end = dateTimetimer.maxDate.toMillis();
  const created = dateTimetimer.createdAt.toMillis();
  const [settings, setSettings] = useState(() => countDownTimerSettings(end, created, { duration, easing }));
  const remaining = useSharedValue(settings.countDown.totalTimeInSeconds);

  useEffect(() => {
    let nextTick: ReturnType<typeof setTimeout>;
    const begin = () => {
      const fresh = countDownTimerSettings(end, created, { duration, easing });
      const { totalTimeInSeconds: total, ...step } = fresh.countDown;
      let ticks = 0;
      const takeStep = () => {
        ticks += 1;
        remaining.set(withTiming(total - ticks, clockTiming(step)));
        // Timers always fire a little late. Calculate the next one from the start time, so that the delays don't add
        // up.
        const untilNext = fresh.startedAt + ticks * SECOND - Date.now();
        nextTick = setTimeout(tick, Math.min(untilNext, SECOND));
      };
      const tick = () => {
        const actual = (end - Date.now()) / SECOND;
        if (remaining.get() - actual > 1) begin();
        else if (ticks < total) takeStep();
      };
      setSettings(fresh);
      remaining.set(total);
      takeStep();
    };
    begin();
    return () => {
      clearTimeout(nextTick);
      cancelAnimation(remaining);
    };
  }, [end, created, duration, easing, remaining]);
  return [remaining, settings];
};

import { useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** The whole seconds of a countdown, for texts. */
export const useRemainingTime = (remainingTimeInSeconds: SharedValue<number>): number => {
  const [seconds, setSeconds] = useState(() => Math.round(remainingTimeInSeconds.get()));
  useAnimatedReaction(
    () => Math.round(remainingTimeInSeconds.get() || 0),
    (now, before) => {
      if (now !== before) scheduleOnRN(setSeconds, now);
    },
  );
  return seconds;
};

import type { Duration } from './getDuration';

/** True as well without a duration, and at exactly so many seconds. */
export const lessThanXSecondsRemaining = ({
  duration,
  seconds = 10,
}: {
  duration: Duration | undefined;
  seconds?: number;
}): boolean =>
  !duration ||
  (!duration.daysRound && !duration.hoursRound && !duration.minutesRound && duration.secondsRound <= seconds);

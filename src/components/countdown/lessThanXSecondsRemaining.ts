import type { Duration } from './getDuration';

/** Also true without a duration, and when exactly `seconds` remain. */
export const lessThanXSecondsRemaining = ({
  duration,
  seconds = 10,
}: {
  duration: Duration | undefined;
  seconds?: number;
}): boolean =>
  !duration ||
  (!duration.daysRound && !duration.hoursRound && !duration.minutesRound && duration.secondsRound <= seconds);

import type { Timestamp } from './cloud';
import { cloud } from './currentCloud';

/** This moment by the device's clock. */
export const clientNow = (): Timestamp => cloud.Timestamp.now();

export const timeStampFromDate = (date: Date): Timestamp => cloud.Timestamp.fromDate(date);

/** `seconds` may have a fraction, which moves into `nanoseconds`: the database stores the two separately. */
export const timeStampFrom = ({
  seconds,
  nanoseconds,
}: Pick<Timestamp, 'seconds' | 'nanoseconds'>): Timestamp => {
  const whole = Math.floor(seconds);
  const rest = Math.round((seconds - whole) * 1e9) + nanoseconds;
  return new cloud.Timestamp(whole + Math.floor(rest / 1e9), rest % 1e9);
};

import type { AuctionBid, AuctionTimer } from './LiveStreamAuction';

/** The server's time and the device's time at the same moment, in ms. */
export interface ClockSample {
  serverTimestamp: number;
  clientTimestamp: number;
}
export interface AuctionTimerSettings extends ClockSample {
  durationInSeconds: number;
  countdownThresholdInSeconds: number;
  startedAt: number;
}

/** The grace period after the end, in ms: a bid that was sent in time may still arrive. */
export const LATE_BID_GRACE = 1000;

export const serverTimestampNow = (serverTimestamp: number, clientTimestamp: number) =>
  Date.now() - clientTimestamp + serverTimestamp;

export const timerSettingsOf = (
  timer: AuctionTimer | undefined,
  { serverTimestamp, clientTimestamp }: ClockSample,
): AuctionTimerSettings | undefined =>
  timer && {
    durationInSeconds: timer.durationSeconds,
    countdownThresholdInSeconds: timer.countdownSeconds,
    startedAt: timer.startAt.toMillis(),
    serverTimestamp,
    clientTimestamp,
  };

const fields = [
  'durationInSeconds',
  'countdownThresholdInSeconds',
  'startedAt',
  'serverTimestamp',
  'clientTimestamp',
] as const;
export const isTimerSettingsChanged = (a?: AuctionTimerSettings, b?: AuctionTimerSettings) =>
  fields.some((field) => a?.[field] !== b?.[field]);

export const naturalEndOf = ({
  startedAt,
  durationInSeconds,
}: Pick<AuctionTimerSettings, 'startedAt' | 'durationInSeconds'>) => startedAt + durationInSeconds * 1000;

interface Running {
  settings: AuctionTimerSettings;
  /** The leading bid. */
  bid: Pick<AuctionBid, 'createdAt'> | undefined;
  /** The end that was calculated before, or 0. */
  endTime: number;
  /** The current time by the server's clock. */
  now: number;
}

/**
 * Returns when the auction ends. A bid near the end extends it, even if this device receives the bid only after the
 * expected end, for example because it was asleep: the server accepted the bid in time, and the others keep bidding.
 */
export const nextEndTime = ({ settings, bid, endTime, now }: Running) => {
  const naturalEnd = naturalEndOf(settings);
  const counterbidUntil = bid ? bid.createdAt.toMillis() + settings.countdownThresholdInSeconds * 1000 : 0;
  return counterbidUntil > Math.max(now, naturalEnd) ? counterbidUntil : endTime || naturalEnd;
};

/** The elapsed share, from 0 to 1: first of the whole duration, then of the closing countdown. */
export const elapsedShare = (
  secondsLeft: number,
  settings:
    | Pick<AuctionTimerSettings, 'durationInSeconds' | 'countdownThresholdInSeconds'>
    | null
    | undefined,
) => {
  'worklet';
  if (!settings) return 0;
  const { durationInSeconds, countdownThresholdInSeconds } = settings;
  const phase = secondsLeft <= countdownThresholdInSeconds ? countdownThresholdInSeconds : durationInSeconds;
  return Math.min(Math.max(1 - secondsLeft / phase, 0), 1);
};

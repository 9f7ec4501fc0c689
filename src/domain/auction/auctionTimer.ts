import type { AuctionBid, AuctionTimer } from './LiveStreamAuction';

/** The server's clock, read at one moment of the device's own. In ms. */
export interface ClockSample {
  serverTimestamp: number;
  clientTimestamp: number;
}
export interface AuctionTimerSettings extends ClockSample {
  durationInSeconds: number;
  countdownThresholdInSeconds: number;
  startedAt: number;
}

/** What a bid may still come late by, in ms: it was sent before the end. */
export const TAIL = 1000;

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
  /** The newest counted bid. */
  bid: Pick<AuctionBid, 'createdAt'> | undefined;
  /** 0 while none is known. */
  endTime: number;
  /** By the server's clock. */
  now: number;
}

/**
 * When the auction ends: a bid near the end moves it out. One that is told only once the end seemed to have passed does so
 * as well, after a nap of the device for example: the server took it in time, and the others go on bidding.
 */
export const nextEndTime = ({ settings, bid, endTime, now }: Running) => {
  const naturalEnd = naturalEndOf(settings);
  const answerUntil = bid ? bid.createdAt.toMillis() + settings.countdownThresholdInSeconds * 1000 : 0;
  return answerUntil > Math.max(now, naturalEnd) ? answerUntil : endTime || naturalEnd;
};

/** The share of the running phase that has passed: of the whole time first, then of the closing countdown. */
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

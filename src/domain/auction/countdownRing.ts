import { type AuctionTimerSettings, elapsedShare } from './auctionTimer';

type Phases = Pick<AuctionTimerSettings, 'durationInSeconds' | 'countdownThresholdInSeconds'>;

/** The share of the ring that is left: it empties over the whole duration, then again over the closing countdown. */
export const arcShare = (secondsLeft: number, phases: Phases) => {
  'worklet';
  const isRunning = secondsLeft > 0 && secondsLeft !== Number.POSITIVE_INFINITY;
  return isRunning ? 1 - elapsedShare(secondsLeft, phases) : 0;
};

/** From this second on, each remaining second is flashed as a number. */
export const FLASHING_START = 5;

/** The first second to flash. For a viewer who joins late, a second that is more than half over is skipped. */
export const firstFlash = (secondsLeft: number) => {
  'worklet';
  return Math.min(FLASHING_START, Math.floor(secondsLeft + 0.5));
};

/** The second to flash now, or 0. */
export const flashingSecond = (secondsLeft: number, first: number) => {
  'worklet';
  return secondsLeft > 0 && secondsLeft <= first ? Math.ceil(secondsLeft) : 0;
};

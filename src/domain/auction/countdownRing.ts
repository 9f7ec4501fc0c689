import { type AuctionTimerSettings, elapsedShare } from './auctionTimer';

type Phases = Pick<AuctionTimerSettings, 'durationInSeconds' | 'countdownThresholdInSeconds'>;

/** How much of the ring is left: it empties once over the whole time and, full again, over the closing countdown. */
export const arcShare = (secondsLeft: number, phases: Phases) => {
  'worklet';
  const isRunning = secondsLeft > 0 && secondsLeft !== Number.POSITIVE_INFINITY;
  return isRunning ? 1 - elapsedShare(secondsLeft, phases) : 0;
};

/** From here on the seconds are counted aloud. */
export const FLASHING_START = 5;

/** Whoever comes later begins with the next whole second. */
export const firstFlash = (secondsLeft: number) => {
  'worklet';
  return Math.min(FLASHING_START, Math.floor(secondsLeft + 0.5));
};

/** The second that is counted now; 0 while none is. */
export const flashingSecond = (secondsLeft: number, first: number) => {
  'worklet';
  return secondsLeft > 0 && secondsLeft <= first ? Math.ceil(secondsLeft) : 0;
};

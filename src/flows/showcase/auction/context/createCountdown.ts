import type { BehaviorSubject } from 'rxjs';
import {
  type AuctionTimerSettings,
  isTimerSettingsChanged,
  LATE_BID_GRACE,
  nextEndTime,
  serverTimestampNow,
} from '@/domain/auction/auctionTimer';
import type { AuctionBid } from '@/domain/auction/LiveStreamAuction';
import { makeDebug } from '@/services/debug';

const debug = makeDebug('auction:context');

/** Displays the remaining seconds. */
export interface CountdownFace {
  /** Stops a running countdown. */
  set(seconds: number): void;
  /** Counts down to 0 and then calls `whenDone`, unless the countdown was stopped before. */
  run(seconds: number, whenDone: () => void): void;
}

/** Tracks when an auction ends. Bids near the end extend it; then a grace period waits for bids sent in time. */
export const createCountdown = (
  timerSettings$: BehaviorSubject<AuctionTimerSettings | undefined>,
  expired$: BehaviorSubject<boolean>,
  face: CountdownFace,
) => {
  /** When the running auction ends, by the server's clock; 0 if there is none. */
  let endTime = 0;
  let graceTimer: ReturnType<typeof setTimeout> | undefined;

  const expire = () => {
    debug('expired');
    endTime = 0;
    face.set(0);
    expired$.next(true);
  };
  const start = ({ serverTimestamp, clientTimestamp }: AuctionTimerSettings) => {
    clearTimeout(graceTimer);
    const remaining = (endTime - serverTimestampNow(serverTimestamp, clientTimestamp)) / 1000;
    if (remaining * 1000 <= -LATE_BID_GRACE) return expire();
    // The auction has only just ended, for example while the app was reconnecting. A bid that was sent in time may
    // still arrive.
    if (remaining <= 0) {
      face.set(0);
      graceTimer = setTimeout(expire, LATE_BID_GRACE + remaining * 1000);
      return;
    }
    if (expired$.value) expired$.next(false);
    face.run(remaining, () => {
      debug('tail tolerance timer started');
      graceTimer = setTimeout(expire, LATE_BID_GRACE);
    });
  };
  const reset = () => {
    clearTimeout(graceTimer);
    endTime = 0;
    if (timerSettings$.value) {
      debug('reset timer settings');
      face.set(0);
      timerSettings$.next(undefined);
    }
    if (expired$.value) expired$.next(false);
  };
  const follow = (
    settings: AuctionTimerSettings | undefined,
    bid: Pick<AuctionBid, 'createdAt'> | undefined,
    isFinished = false,
  ) => {
    if (!settings) return reset();
    const now = serverTimestampNow(settings.serverTimestamp, settings.clientTimestamp);
    // A finished auction is over immediately, even if a late bid has extended it.
    const end = isFinished ? now - LATE_BID_GRACE : nextEndTime({ settings, bid, endTime, now });
    const isChanged = isTimerSettingsChanged(settings, timerSettings$.value);
    if (!isChanged && end === endTime) return;
    endTime = end;
    if (isChanged) {
      debug('setup timer settings: %O', settings);
      timerSettings$.next(settings);
    }
    start(settings);
  };
  return { follow, reset };
};

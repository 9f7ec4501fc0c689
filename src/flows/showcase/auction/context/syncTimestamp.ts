import { map, merge, takeUntil, timer } from 'rxjs';
import type { ClockSample } from '@/domain/auction/auctionTimer';
import { timestampFromDate } from '@/services/converters/timestampFromDate';
import { services } from '@/services/registry/services';

/** Maximum wait for the server's time before an auction is shown, in ms. A lost request would fail only later. */
const TIMEOUT = 4000;
/** How far the server's clock is ahead of the device's, in ms, as far as known. */
let ahead = 0;
let hasResponded = false;

/** Returns the current time on the device and on the server, the latter computed from its last response. */
export const readClock = (): ClockSample => {
  const clientTimestamp = Date.now();
  return { serverTimestamp: clientTimestamp + ahead, clientTimestamp };
};

/** Asks the server for its time. Never fails. */
export const syncTimestamp = async () => {
  const requestedAt = Date.now();
  let latency = 0;
  try {
    const { timestamp } = await services.commonService.commonsApiControllerGetServerTimestamp();
    latency = Date.now() - requestedAt;
    const serverTime = timestampFromDate(timestamp)?.toMillis() ?? requestedAt + ahead;
    // The server read its clock at some moment between the request and the response. If `ahead` fits none of these
    // moments, assume the latest one: the countdown may then show too much time, but never ends early.
    const least = serverTime - requestedAt - latency;
    if (ahead < least || ahead > serverTime - requestedAt) ahead = least;
    hasResponded = true;
  } catch (failure) {
    // biome-ignore lint/suspicious/noConsole: the countdown goes on by the clock as last known
    console.error('error get server timestamp: ', failure);
  }
  return { ...readClock(), latency, difference: Math.abs(ahead) };
};

/**
 * Emits the last known clock immediately, and a corrected one when the server responds. Until a clock is known it waits
 * for the response, at most `TIMEOUT`: new bids aren't shown before it emits.
 */
export const clock$ = () => {
  const response = syncTimestamp();
  return merge(response, timer(hasResponded ? 0 : TIMEOUT).pipe(takeUntil(response), map(readClock)));
};

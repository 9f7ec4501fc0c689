import { map, merge, takeUntil, timer } from 'rxjs';
import type { ClockSample } from '@/domain/auction/auctionTimer';
import { timestampFromDate } from '@/services/converters/timestampFromDate';
import { services } from '@/services/registry/services';

/** How long to wait for the server's time, in ms. Auctions aren't shown before, and a lost request fails late. */
const PATIENCE = 4000;
/** How far the server's clock is ahead of the device's, in ms, as far as known. */
let ahead = 0;
let hasTold = false;

/** Returns the current time on the device and on the server, the latter computed from its last response. */
export const readClock = (): ClockSample => {
  const clientTimestamp = Date.now();
  return { serverTimestamp: clientTimestamp + ahead, clientTimestamp };
};

/** Asks the server for its time. Never fails. */
export const syncTimestamp = async () => {
  const askedAt = Date.now();
  let latency = 0;
  try {
    const { timestamp } = await services.commonService.commonsApiControllerGetServerTimestamp();
    latency = Date.now() - askedAt;
    const told = timestampFromDate(timestamp)?.toMillis() ?? askedAt + ahead;
    // The server read its clock at some moment between the request and the response. If `ahead` fits none of these
    // moments, assume the latest one: the countdown may then show too much time, but never ends early.
    const least = told - askedAt - latency;
    if (ahead < least || ahead > told - askedAt) ahead = least;
    hasTold = true;
  } catch (failure) {
    // biome-ignore lint/suspicious/noConsole: the countdown goes on by the clock as last known
    console.error('error get server timestamp: ', failure);
  }
  return { ...readClock(), latency, difference: Math.abs(ahead) };
};

/**
 * Emits the last known clock immediately, and a corrected one when the server responds. Until a clock is known it waits
 * for the response, at most `PATIENCE`: new bids aren't shown before it emits.
 */
export const clock$ = () => {
  const answer = syncTimestamp();
  return merge(answer, timer(hasTold ? 0 : PATIENCE).pipe(takeUntil(answer), map(readClock)));
};

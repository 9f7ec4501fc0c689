import { map, merge, takeUntil, timer } from 'rxjs';
import type { ClockSample } from '@/domain/auction/auctionTimer';
import { timestampFromDate } from '@/services/converters/timestampFromDate';
import { services } from '@/services/registry/services';

/** In ms. An auction shows only with its clock, and may be over before a lost answer is given up. */
const PATIENCE = 4000;
/** How far the server's clock is ahead of the device's own, as far as it has told. In ms. */
let ahead = 0;
let hasTold = false;

/** The server's clock beside the device's own, which has gone on since the last answer. */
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
    // It was that time at some moment between the question and the answer.
    ahead = Math.min(Math.max(ahead, told - askedAt - latency), told - askedAt);
    hasTold = true;
  } catch (failure) {
    // biome-ignore lint/suspicious/noConsole: the countdown goes on by the device's own clock
    console.error('error get server timestamp: ', failure);
  }
  return { ...readClock(), latency, difference: Math.abs(ahead) };
};

/** The server's clock as far as it is known, and then its answer. Only the first one is worth a wait: bids wait as well. */
export const clock$ = () => {
  const answer = syncTimestamp();
  return merge(answer, timer(hasTold ? 0 : PATIENCE).pipe(takeUntil(answer), map(readClock)));
};

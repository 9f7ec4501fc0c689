import { type MonoTypeOperatorFunction, ReplaySubject, share, timer } from 'rxjs';

/** All subscribers share one subscription, which is kept for `delay` ms after the last one has unsubscribed. */
export const shareReplayWithDelay = <T>(
  { bufferSize }: { bufferSize: number },
  delay: number,
): MonoTypeOperatorFunction<T> =>
  share({
    connector: () => new ReplaySubject(bufferSize),
    resetOnRefCountZero: () => timer(delay),
    resetOnComplete: false,
  });

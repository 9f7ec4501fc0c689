import { type MonoTypeOperatorFunction, ReplaySubject, share, timer } from 'rxjs';

/** One connection for all readers, kept for `delay` ms after the last one has left. */
export const shareReplayWithDelay = <T>(
  { bufferSize }: { bufferSize: number },
  delay: number,
): MonoTypeOperatorFunction<T> =>
  share({
    connector: () => new ReplaySubject(bufferSize),
    resetOnRefCountZero: () => timer(delay),
    resetOnComplete: false,
  });

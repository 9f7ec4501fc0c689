import { BehaviorSubject } from 'rxjs';
import type { AuctionTimerSettings } from '@/domain/auction/auctionTimer';
import { Timestamp } from '@/wire/values';
import { type CountdownFace, createCountdown } from './createCountdown';

const HOUR = 3_600_000;

const open = () => {
  jest.useFakeTimers({ now: 0 });
  let running: ReturnType<typeof setTimeout> | undefined;
  let end = 0;
  const face: CountdownFace = {
    set: (seconds) => {
      clearTimeout(running);
      end = Date.now() + seconds * 1000;
    },
    run: (seconds, whenDone) => {
      face.set(seconds);
      running = setTimeout(whenDone, seconds * 1000);
    },
  };
  const timerSettings$ = new BehaviorSubject<AuctionTimerSettings | undefined>(undefined);
  const expired$ = new BehaviorSubject(false);
  const countdown = createCountdown(timerSettings$, expired$, face);
  const settings = (startedAt = 0): AuctionTimerSettings => ({
    startedAt,
    durationInSeconds: 30,
    countdownThresholdInSeconds: 15,
    // The server's clock is an hour ahead of the device.
    serverTimestamp: Date.now() + HOUR,
    clientTimestamp: Date.now(),
  });
  const bidNow = () => ({ createdAt: Timestamp.fromMillis(Date.now() + HOUR) });
  const seen = () =>
    `${Math.round(Math.max(end - Date.now(), 0) / 1000)} ${expired$.value ? 'over' : 'open'}`;
  return { countdown, settings, bidNow, seen, timerSettings$ };
};

afterEach(() => jest.useRealTimers());

test('bids in the last seconds or the grace period restart the countdown, even if they arrive late', () => {
  const { countdown, settings, bidNow, seen } = open();
  const timed = settings(HOUR);
  countdown.follow(timed, undefined);
  expect(seen()).toBe('30 open');
  jest.advanceTimersByTime(28_000);
  const bid = bidNow();
  countdown.follow(timed, bid);
  expect(seen()).toBe('15 open');
  jest.advanceTimersByTime(15_500);
  expect(seen()).toBe('0 open');
  // The connection was lost for a moment.
  countdown.follow(settings(HOUR), bid);
  expect(seen()).toBe('0 open');
  const late = bidNow();
  countdown.follow(timed, late);
  expect(seen()).toBe('15 open');
  jest.advanceTimersByTime(14_900);
  const arrivedLate = bidNow();
  jest.advanceTimersByTime(1000);
  expect(seen()).toBe('0 open');
  jest.advanceTimersByTime(900);
  expect(seen()).toBe('0 over');
  countdown.follow(timed, late);
  expect(seen()).toBe('0 over');
  countdown.follow(timed, arrivedLate);
  expect(seen()).toBe('13 open');
  // The host has finished the auction meanwhile.
  countdown.follow(settings(HOUR), arrivedLate, true);
  expect(seen()).toBe('0 over');
});

test('a new reading of the server’s clock does not move the end, and a new auction restarts the countdown', () => {
  const { countdown, settings, bidNow, seen, timerSettings$ } = open();
  countdown.follow(settings(HOUR), undefined);
  jest.advanceTimersByTime(28_000);
  const bid = bidNow();
  countdown.follow(settings(HOUR), bid);
  jest.advanceTimersByTime(5000);
  countdown.follow(settings(HOUR), bid);
  expect(seen()).toBe('10 open');

  countdown.reset();
  countdown.follow(settings(HOUR + 33_000), undefined);
  expect(seen()).toBe('30 open');
  countdown.reset();
  countdown.follow(settings(HOUR - 60_000), undefined);
  expect(seen()).toBe('0 over');
  countdown.follow(undefined, undefined);
  expect([seen(), timerSettings$.value]).toEqual(['0 open', undefined]);
});

import { act, render, renderHook, screen } from '@testing-library/react-native';
import type { PropsWithChildren, ReactElement } from 'react';
import { ReducedMotionConfig, ReduceMotion } from 'react-native-reanimated';
import { CountDownText } from './CountDownText';
import { getDuration } from './getDuration';
import { lessThanXSecondsRemaining } from './lessThanXSecondsRemaining';
import { numberAutoSupplement } from './numberAutoSupplement';
import { RingCountDownText } from './RingCountDownText';
import { useCountDown } from './useCountDown';
import { useRemainingTime } from './useRemainingTime';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

test.each([
  [0, [0, 0, 0, 0]],
  [59.9, [0, 0, 0, 59]],
  [90061, [1, 1, 1, 1]],
  [-1, [0, 0, 0, -1]],
  [-61, [0, 0, -1, -1]],
])('%d seconds are split into days, hours, minutes and seconds', (seconds, [days, hours, minutes, rest]) =>
  expect(getDuration(seconds)).toEqual({
    daysRound: days,
    hoursRound: hours,
    minutesRound: minutes,
    secondsRound: rest,
  }),
);

test.each([undefined, Number.NaN, Number.POSITIVE_INFINITY])(
  'there is no duration for %s seconds',
  (seconds) => expect(getDuration(seconds)).toBeUndefined(),
);

test('numbers are padded to a minimum width', () => {
  expect([numberAutoSupplement(7), numberAutoSupplement(123), numberAutoSupplement('a', 3, '.')]).toEqual([
    '07',
    '123',
    '..a',
  ]);
});

test.each([
  [10, undefined, true],
  [11, undefined, false],
  [65, undefined, false],
  [undefined, undefined, true],
  [59, 60, true],
  [60, 60, false],
])('with %s seconds left, the last %s seconds have begun: %s', (left, seconds, expected) =>
  expect(lessThanXSecondsRemaining({ duration: getDuration(left), seconds })).toBe(expected),
);

const textsOf = (view: ReactElement) => {
  render(view);
  return screen.getAllByText(/./).map(({ props }) => String(props.children));
};

test.each([
  [undefined, ['0'], ['Seconds', 'SEC']],
  [8, ['08'], ['Last 8 Seconds', '8', 'SEC']],
  [45, ['45'], ['Seconds', '45', 'SEC']],
  [75, ['01:15'], ['Minutes', '1', 'MIN', ':', '15', 'SEC']],
  [3 * HOUR + 4 * MINUTE + 5, ['3h', '04:05'], ['Hours', '3', 'HRS', ':', '4', 'MIN', ':', '5', 'SEC']],
  [DAY + 5 * HOUR + 30 * MINUTE, ['1d', '05:30'], ['Days', '1', 'DAY', ':', '5', 'HRS', ':', '30', 'MIN']],
])('%s seconds are shown in the right format in a ring and in a box', (seconds, ring, box) => {
  expect(textsOf(<RingCountDownText duration={getDuration(seconds)} />)).toEqual(ring);
  expect(textsOf(<CountDownText duration={getDuration(seconds)} />)).toEqual(box);
});

describe('a running countdown', () => {
  const start = Date.UTC(2021, 0, 6);
  const stamp = (time: number) => ({
    seconds: 0,
    nanoseconds: 0,
    toDate: () => new Date(time),
    toMillis: () => time,
  });
  const run = (seconds: number) => {
    const dateTimetimer = { createdAt: stamp(start), maxDate: stamp(start + seconds * 1000) };
    // The countdown must also run for users who prefer reduced motion.
    const wrapper = ({ children }: PropsWithChildren) => (
      <>
        <ReducedMotionConfig mode={ReduceMotion.Always} />
        {children}
      </>
    );
    return renderHook(() => useRemainingTime(useCountDown({ dateTimetimer })[0]), { wrapper }).result;
  };
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

  beforeEach(() => {
    jest.useFakeTimers({ now: start });
  });
  afterEach(() => {
    jest.useRealTimers();
  });

  test('counts down to zero and stops', () => {
    const left = run(75);
    expect(left.current).toBe(75);
    pass(5);
    expect(left.current).toBe(70);
    pass(80);
    expect(left.current).toBe(0);
    expect(jest.getTimerCount()).toBe(0);
  });

  test('shows the correct remaining time after the device has slept', () => {
    const left = run(75);
    pass(5);
    jest.setSystemTime(Date.now() + 30_000);
    pass(2);
    expect(left.current).toBe(38);
  });
});

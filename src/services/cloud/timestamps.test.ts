import { Timestamp as FirebaseTimestamp } from 'firebase/firestore';
import { Timestamp as LocalTimestamp } from '@/wire/values';
import type { Cloud } from './cloud';
import { provideCloud } from './currentCloud';
import { timeStampFrom, timeStampFromDate } from './timestamps';

test.each([
  ['local', LocalTimestamp],
  ['firebase', FirebaseTimestamp],
])('%s timestamps accept fractional seconds', (_name, Timestamp) => {
  provideCloud({ Timestamp } as unknown as Cloud);
  const parts = ({ seconds, nanoseconds }: { seconds: number; nanoseconds: number }) => [
    seconds,
    nanoseconds,
  ];
  expect(parts(timeStampFrom({ seconds: 12, nanoseconds: 34 }))).toEqual([12, 34]);
  expect(parts(timeStampFrom({ seconds: 12.5, nanoseconds: 0 }))).toEqual([12, 500_000_000]);
  expect(parts(timeStampFrom({ seconds: 12.5, nanoseconds: 700_000_000 }))).toEqual([13, 200_000_000]);
  expect(parts(timeStampFrom({ seconds: -0.25, nanoseconds: 0 }))).toEqual([-1, 750_000_000]);
  expect(timeStampFrom({ seconds: 1, nanoseconds: 0 })).toBeInstanceOf(Timestamp);

  const date = new Date('2026-01-02T03:04:05.678Z');
  expect(timeStampFromDate(date).toDate()).toEqual(date);
  expect(timeStampFromDate(date).toMillis()).toBe(date.getTime());
});

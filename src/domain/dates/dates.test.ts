import { convertDateToSimpleStr } from './convertDateToSimpleStr';
import { convertDbDateStringToDate } from './convertDbDateStringToDate';
import { formatDateTime } from './formatDateTime';
import { formatUserBadgeEarnedDate } from './formatUserBadgeEarnedDate';
import { formatUserJoinDate } from './formatUserJoinDate';
import { isBetween } from './isBetween';

beforeEach(() => {
  jest.useFakeTimers({ now: new Date(2021, 0, 6, 10) }); // a Wednesday
});
afterEach(() => {
  jest.useRealTimers();
});

test.each([
  [new Date(2021, 0, 6, 15, 5), 'Today', 'Today', '3:05 PM', 'TODAY'],
  [new Date(2021, 0, 6, 0, 0), 'Today', 'Today', '12:00 AM', 'TODAY'],
  [new Date(2021, 0, 5, 9, 0), 'Tue 5', 'Tue 5', '9:00 AM', 'YESTERDAY'],
  [new Date(2021, 0, 3, 12, 0), 'Sun 3', 'Sun 3', '12:00 PM', 'SUN'],
  [new Date(2021, 0, 9, 0, 30), 'Sat 9', 'Sat 9', '12:30 AM', 'SAT'],
  [new Date(2021, 0, 22, 8, 0), 'Jan 22', 'January 22', '8:00 AM', 'FRI JAN 22ND'],
  [new Date(2020, 11, 13, 21, 15), 'Dec 13', 'December 13', '9:15 PM', 'SUN DEC 13TH 2020'],
])('%s is shown as "%s", or "%s" in the long form', (instant, short, long, time, title) => {
  expect(formatDateTime(instant)).toEqual({ date: short, time });
  expect(formatDateTime(instant, { formatForm: 'long' })).toEqual({ date: long, time });
  expect(convertDateToSimpleStr(instant)).toBe(title);
});

test('"YESTERDAY" always means the real yesterday, even if another day is passed as now', () => {
  const now = new Date(2021, 0, 5, 12);
  expect(convertDateToSimpleStr(new Date(2021, 0, 5, 9), { now })).toBe('YESTERDAY');
  expect(convertDateToSimpleStr(new Date(2021, 0, 6, 9), { now })).toBe('WED');
});

test('join and badge dates are formatted, and missing ones are empty', () => {
  const day = new Date(2021, 0, 5);
  expect([formatUserJoinDate(day), formatUserJoinDate(undefined)]).toEqual(['Jan 5 2021', '']);
  expect([formatUserBadgeEarnedDate(day), formatUserBadgeEarnedDate(null)]).toEqual(['01/05/2021', '']);
});

test('a stored date that is missing or invalid becomes null', () => {
  expect(convertDbDateStringToDate('2021-01-05T15:05:00Z')).toEqual(new Date(Date.UTC(2021, 0, 5, 15, 5)));
  expect(['', undefined, 'soon'].map(convertDbDateStringToDate)).toEqual([null, null, null]);
});

test('a time range includes its ends only if requested', () => {
  const from = new Date(1000);
  const to = new Date(2000);
  const ends = [from, to];
  expect(isBetween([from, to], new Date(1500))).toBe(true);
  expect(ends.map((end) => isBetween([from, to], end))).toEqual([false, false]);
  expect(ends.map((end) => isBetween([from, to], { includeFrom: true }, end))).toEqual([true, false]);
  expect(ends.map((end) => isBetween([from, to], { includeTo: true }, end))).toEqual([false, true]);
  expect(isBetween([to, from], new Date(1500))).toBe(false);
});

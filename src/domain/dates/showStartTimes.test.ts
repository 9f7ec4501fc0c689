import { formatShowStartTime, formatShowStartTimeGroupTitle } from './formatShowStartTime';
import { formatShowStartTimeLong } from './formatShowStartTimeLong';

/** A Wednesday evening. */
const now = new Date(2026, 2, 18, 20, 0);
beforeAll(() => jest.useFakeTimers({ now }));
afterAll(() => jest.useRealTimers());

const onCards = { yesterday: true, today: true, past: true, showAsUpcomingAfter7Days: true };

test.each([
  ['two days ago', new Date(2026, 2, 16, 9, 0), 'PAST', 'PAST', 'PAST', '9:00 MAR 16TH'],
  ['late yesterday', new Date(2026, 2, 17, 21, 0), 'PAST', 'PAST', '9:00 PM YESTERDAY', '21:00 MAR 17TH'],
  ['half an hour ago', new Date(2026, 2, 18, 19, 30), '7:30 PM', 'PAST', 'PAST', '19:30 MAR 18TH'],
  ['in half an hour', new Date(2026, 2, 18, 20, 30), '8:30 PM', 'PAST', '8:30 PM TODAY', '8:30 PM'],
  ['later today', new Date(2026, 2, 18, 22, 5), '10:05 PM', 'TODAY', '10:05 PM TODAY', '10:05 PM'],
  ['tomorrow', new Date(2026, 2, 19, 9, 0), '9:00 AM', 'TOMORROW', '9:00 AM THU', '9:00 AM THU'],
  ['next week', new Date(2026, 2, 23, 9, 0), 'MON', 'MONDAY', 'UPCOMING', '9:00 MAR 23RD'],
  ['in ten days', new Date(2026, 2, 28, 9, 0), '3/28TH', 'SAT 3 28TH', 'UPCOMING', '9:00 MAR 28TH'],
  ['next year', new Date(2027, 0, 2, 9, 0), '1/2ND', 'SAT 1 2ND', 'UPCOMING', '9:00 JAN 2ND 2027'],
])('the start time of a show %s is formatted correctly', (_, startsAt, badge, heading, card, plain) => {
  expect([
    formatShowStartTime(startsAt),
    formatShowStartTimeGroupTitle(startsAt, { format: 'long' }),
    formatShowStartTimeLong(startsAt, onCards),
    formatShowStartTimeLong(startsAt),
  ]).toEqual([badge, heading, card, plain]);
});

test('the weekday is shown in the requested length, and alone if requested', () => {
  const monday = new Date(2026, 2, 23, 9, 0);
  const write = (options: object) =>
    formatShowStartTimeLong(monday, { within7DaysFutureSimplified: true, ...options });
  expect([
    write({ weekdayExtent: 'Monday' }),
    write({ weekdayOnly: true, weekdayExtent: 'Mo' }),
    write({ weekdayOnly: true, weekdayExtent: 'Mo', weekdayOnlyExtent: 'M' }),
  ]).toEqual(['9:00 AM MONDAY', 'MO', 'M']);
});

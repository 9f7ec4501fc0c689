import { formatTipDate } from './formatTipDate';

test.each([
  ['12:00', '12:00 noon'],
  ['12:30', '12:30 PM'],
  ['00:00', '12:00 midnight'],
  ['00:01', '12:01 AM'],
  ['15:00', '03:00 PM'],
])('%s is shown as %s', (time, text) => {
  expect(formatTipDate(new Date(`2025-03-04T${time}`))).toBe(`Mar 04 2025 ${text}`);
});

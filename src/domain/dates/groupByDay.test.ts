import { briefDayTitle } from './briefDayTitle';
import { groupByDay } from './groupByDay';

test('consecutive items of one day are grouped under a brief day title', () => {
  const thursday = new Date('2025-03-13T09:00');
  const times = [
    '2025-03-13T08:00',
    '2025-03-13T00:00',
    '2025-03-12T23:59',
    '2025-03-08T23:59',
    '2024-03-13T09:00',
    '2025-03-12T07:00',
  ];
  const days = groupByDay(
    times,
    (time) => new Date(time),
    (day) => briefDayTitle(day, thursday),
  );
  expect(days.map(({ title, data }) => [title, ...data])).toEqual([
    ['today', '2025-03-13T08:00', '2025-03-13T00:00'],
    ['Wed 12th', '2025-03-12T23:59'],
    ['Mar 8th', '2025-03-08T23:59'],
    ['2024 Mar 13', '2024-03-13T09:00'],
    ['Wed 12th', '2025-03-12T07:00'],
  ]);
});

import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import { showInfo } from '@/domain/show/showInfo';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { Timestamp } from '@/wire/values';
import { synthesizedItemsFromShows } from './synthesizedItemsFromShows';

const live = (id: string) => CurrentShow.LiveShow.create({ id, title: id } as LiveStream);
const upcoming = (id: string, startsAt: string) =>
  CurrentShow.UpcomingShow.create({
    id,
    title: id,
    startsAt: Timestamp.fromDate(new Date(startsAt)),
  } as Partial<UpcomingShow> as UpcomingShow);

const lines = (shows: CurrentShow[], columns = 2) =>
  synthesizedItemsFromShows(shows, columns).map((item) =>
    item.type === 'header' ? item.title : item.shows.map((show) => showInfo(show).title),
  );

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-04T09:00') }));
afterEach(() => jest.useRealTimers());

test('live shows come first without a heading, then the others in rows under one heading per day', () => {
  const shows = [
    live('one'),
    live('two'),
    live('three'),
    upcoming('noon', '2024-03-04T12:00'),
    upcoming('early', '2024-03-05T08:00'),
    upcoming('night', '2024-03-04T23:00'),
    upcoming('thursday', '2024-03-07T12:00'),
    upcoming('missed', '2024-03-04T08:30'),
  ];
  expect(lines(shows)).toEqual([
    ['one', 'two'],
    ['three'],
    'TODAY',
    ['noon', 'night'],
    'TOMORROW',
    ['early'],
    'THURSDAY',
    ['thursday'],
    'PAST',
    ['missed'],
  ]);
  expect(lines(shows.slice(3, 5), 5)).toEqual(['TODAY', ['noon'], 'TOMORROW', ['early']]);
  expect(lines([])).toEqual([]);
});

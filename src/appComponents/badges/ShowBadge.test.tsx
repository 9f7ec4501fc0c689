import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { CurrentShow } from '@/domain/show/CurrentShow';
import { ShowBadge } from './ShowBadge';

const MINUTE = 60_000;
const noon = new Date(2021, 0, 6, 12);
const stamp = (date: Date) => ({
  seconds: 0,
  nanoseconds: 0,
  toDate: () => date,
  toMillis: () => date.getTime(),
});
const startsAt = stamp(new Date(noon.getTime() + 30_000));

/** Creates a show that has only the fields a badge reads. */
const show = (fields: object) => fields as CurrentShow;
const live = (permission: string, status?: object) =>
  show({ type: 'liveShow', liveStream: { id: 'a', permission, primary: { userId: 'b', status } } });

beforeEach(() => {
  jest.useFakeTimers({ now: noon });
});
afterEach(() => {
  jest.useRealTimers();
});

test.each([
  ['EVENT', show({ type: 'event', event: { id: 'a' } })],
  ['Featured', show({ type: 'promotion', promotion: { id: 'a' } })],
  ['REEL', show({ type: 'seller', seller: { id: 'a' }, store: { id: 'a' } })],
  ['REPLAY', show({ type: 'replay', liveStream: { id: 'a' } })],
  ['LIVE', live('all', { initialized: true })],
  ['Practice Mode', live('no-one', { initialized: true })],
  ['Green Room', live('all')],
  ['LIVE', show({ type: 'upcomingShow', upcomingShow: { id: 'a', startsAt, liveStreamId: 'b' } })],
  ['TODAY - 12:00 PM', show({ type: 'upcomingShow', upcomingShow: { id: 'a', startsAt } })],
])('the badge "%s" is shown for its kind of show', (text, given) => {
  render(<ShowBadge show={given} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('a finished show has no "LIVE" badge', () => {
  render(<ShowBadge show={live('all', { initialized: true, finished: true })} />);
  expect(screen.queryByText('LIVE')).toBeNull();
});

test('the badge of an announced show changes to "PAST" within a minute after the start time', () => {
  render(
    <ShowBadge
      show={show({ type: 'upcomingShow', upcomingShow: { id: 'a', startsAt } })}
      isInLargeContainer
    />,
  );
  expect(StyleSheet.flatten(screen.getByText('AT 12:00 PM').props.style)).toMatchObject({ fontSize: 16 });
  act(() => jest.advanceTimersByTime(MINUTE));
  expect(screen.getByText(/PAST/)).toBeOnTheScreen();
  expect(screen.getByText('AT TODAY')).toBeOnTheScreen();
});

test('an unknown kind of show throws an error', () => {
  const complaints = jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<ShowBadge show={show({ type: 'parade' })} />)).toThrow();
  complaints.mockRestore();
});

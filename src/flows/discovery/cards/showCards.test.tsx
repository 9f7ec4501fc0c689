/*
 * Tests the show cards by pressing them and by looking for their badges, texts and buttons.
 * Navigation is mocked, and its calls land in one array together with the analytics events, so a
 * test can check both and their order. The shows are built from one seller, "ann", with times
 * relative to the moment the file is loaded.
 */
import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { BehaviorSubject } from 'rxjs';
import { showCaseRow$ } from '@/appComponents/commonActions/showCaseRow$';
import { CurrentShow } from '@/domain/show/CurrentShow';
import type { LiveStream } from '@/domain/show/LiveStream';
import type { UpcomingShow } from '@/domain/show/UpcomingShow';
import { ShowsDiscoveryContent } from '@/flows/discovery/rows/showLists/ShowsDiscoveryContent';
import { AnalyticEvents } from '@/services/analytics/AnalyticEvents';
import { sleep } from '@/services/async/sleep';
import { provideCloud } from '@/services/cloud';
import { DiscoveryShowCard } from './DiscoveryShowCard';
import { WiredShowCard } from './WiredShowCard';

/**
 * Jest hoists `jest.mock` above the other statements and lets a factory refer to outside variables
 * only if their names start with "mock".
 */
const mockHappened: unknown[] = [];
jest.mock('@/components/navigation/useRootNavigation', () => ({
  useRootNavigation: () => ({ push: (...page: unknown[]) => mockHappened.push(page) }),
}));
/**
 * Tells the cards that their page is visible, throughout all tests.
 */
const mockIsVisible$ = new BehaviorSubject(true);
jest.mock('@/components/navigation/useIsPageVisible$', () => ({ useIsPageVisible$: () => mockIsVisible$ }));
AnalyticEvents.default.addEventListener((name, properties) => mockHappened.push([name, properties]));

const cloud = provideCloud(openClient(createHub()));
const HOUR = 3_600_000;
/**
 * Takes milliseconds from now: `at(-HOUR)` is an hour ago.
 */
const at = (offset: number) => cloud.Timestamp.fromMillis(Date.now() + offset);
const seller = { id: 'ann', storeFrontName: 'Moss & Clay' };
const stream = {
  id: 'kiln',
  title: 'Kiln opening',
  permission: 'all',
  createdAt: at(-HOUR),
  primary: { userId: 'ann', profile: seller, status: { initialized: true } },
} as LiveStream;
/**
 * Despite the name, a negative offset gives an upcoming show whose start has already passed.
 */
const coming = (startsAt: number) =>
  CurrentShow.UpcomingShow.create({
    id: 'glaze',
    title: 'You choose the glaze',
    userId: 'ann',
    user: seller,
    startsAt: at(startsAt),
  } as UpcomingShow);
const live = CurrentShow.LiveShow.create(stream);

beforeEach(() => {
  // Empties the array in place, because the navigation mock and the analytics listener hold on to
  // this same one.
  mockHappened.length = 0;
});

test('a pressed card opens its show among those of its row, and logs one analytics event', () => {
  const row = [live, coming(HOUR)];
  render(<DiscoveryShowCard show={live} showsInRow={() => row} analyticsSource="watch_list" />);
  fireEvent.press(screen.getByLabelText('Kiln opening'));
  // `toBe` checks for the very same array: the row is handed on without being copied.
  expect(showCaseRow$.value).toBe(row);
  // The page is pushed first and the event logged second. The event's keys arrive in snake case,
  // so `showId` is found as `show_id`.
  expect(mockHappened).toEqual([
    ['showcase', { urlCode: 'live_show_kiln' }],
    [
      expect.stringMatching(/watch.?list/i),
      expect.objectContaining({ show_id: 'kiln', show_type: 'liveShow', title: 'Kiln opening' }),
    ],
  ]);

  render(<WiredShowCard show={live} />);
  fireEvent.press(screen.getByLabelText('Kiln opening'));
  expect(showCaseRow$.value).toEqual([]);
  // Two entries from the first press and one from this: the plain card pushes a page but logs
  // nothing.
  expect(mockHappened).toHaveLength(3);
});

test.each<[string, CurrentShow, object, shown: string[], hidden: string[]]>([
  [
    'the card of a live show has a "LIVE" badge, the title and the seller',
    live,
    {},
    ['LIVE', 'Kiln opening', 'Moss & Clay'],
    ['Today'],
  ],
  [
    'the card of a replay has a "REPLAY" badge and the title',
    CurrentShow.Replay.create(stream),
    {},
    ['REPLAY', 'Kiln opening'],
    ['LIVE'],
  ],
  [
    'a card can hide its badge and title',
    live,
    { alternativeBadge: <></>, customization: { showTitle: false } },
    ['Moss & Clay'],
    ['LIVE', 'Kiln opening'],
  ],
])('%s', (_, show, look, shown, hidden) => {
  // `look` comes last, so a row of the table can override the card's defaults, such as putting an
  // empty fragment in place of the badge.
  render(<WiredShowCard show={show} {...look} />);
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
});

// The middle row is still of the upcoming type, but its start lies an hour back, so the type alone
// doesn't decide about the button.
test.each([
  [coming(HOUR), 1],
  [coming(-HOUR), 0],
  [live, 0],
])('only a show that has yet to start can be added to the watch list (%#)', async (show, buttons) => {
  render(<WiredShowCard show={show} />);
  // Lets pending promises settle first; otherwise a count of 0 could just mean that the button
  // hadn't appeared yet.
  await act(() => sleep(0));
  expect(screen.queryAllByLabelText('Add to watch list')).toHaveLength(buttons);
});

test('a card in a row turns "LIVE" when its show goes on air', async () => {
  const announced = coming(HOUR);
  const shows$ = new BehaviorSubject<CurrentShow[]>([announced]);
  render(<ShowsDiscoveryContent title="My Watchlist" shows$={shows$} analyticsSource="watch_list" />);
  await screen.findByLabelText('You choose the glaze');
  expect(screen.queryByText('LIVE')).toBeNull();
  // The show keeps its id and its upcoming type and merely gains a `liveStreamId`; that is enough
  // for the row to show it as live.
  await act(async () =>
    shows$.next([CurrentShow.UpcomingShow.create({ ...announced.upcomingShow, liveStreamId: 'kiln' })]),
  );
  expect(screen.getByText('LIVE')).toBeOnTheScreen();
});

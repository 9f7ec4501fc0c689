/*
 * Tests the search hook with a fake search function and with page focus and page returns under the
 * tests' control. Queries are pushed through a subject, and a short wait lets the debounce timer
 * and the promises finish. The calls made to the search function are then compared as a compact
 * string, which shows both what was searched and what was skipped.
 */
import { act, renderHook } from '@testing-library/react-native';
import { BehaviorSubject } from 'rxjs';
import { sleep } from '@/services/async/sleep';
import { useSearchResults } from './useSearchResults';

/**
 * Jest lifts jest.mock calls above the imports and lets their factories refer to outer variables
 * just when the names start with "mock".
 */
const mockIsFocused$ = new BehaviorSubject(true);
jest.mock('@/components/navigation/useIsPageFocused$', () => ({
  useIsPageFocused$: () => mockIsFocused$,
}));

let mockPageReturns = () => {};
jest.mock('@/components/navigation/useOnPageReturn', () => ({
  useOnPageReturn: (catchUp: () => void) => {
    // Keeps the callback of the latest render, so that a test can call it to act out a return to
    // the page.
    mockPageReturns = catchUp;
  },
}));

const search = jest.fn();
/**
 * The total is the size of this page alone.
 */
const page = (...data: string[]) => ({ data, total: data.length });
/**
 * Even a debounce of 0 goes through a timer, so the tests have to wait before they look.
 */
const settle = () => act(() => sleep(5));
const setFocused = (isFocused: boolean) =>
  act(async () => {
    mockIsFocused$.next(isFocused);
    await sleep(5);
  });
/**
 * Written as keyword@offset/page: "moss@2/2" is the second page of two items, starting at offset
 * 2.
 */
const asked = () =>
  search.mock.calls.map(([{ keyword, offset, pageNo }]) => `${keyword}@${offset}/${pageNo}`).join(' ');
/**
 * Defined once, since a new function on each render would make the hook filter the list again.
 */
const itself = (item: string) => item;

const show = async (query: string) => {
  const query$ = new BehaviorSubject(query);
  const { result } = renderHook(() =>
    useSearchResults<string>({ limit: 2, search, query$, keyExtractor: itself }),
  );
  await settle();
  return { query$, list: () => result.current };
};

beforeEach(() => {
  search.mockReset();
  // Any search without a prepared answer finds nothing, which also marks the end of the list.
  search.mockResolvedValue(page());
  mockIsFocused$.next(true);
});

test('more results load for the same query, without duplicates, until a page is incomplete', async () => {
  search.mockResolvedValueOnce(page('mug', 'cup')).mockResolvedValueOnce(page('cup', 'pot'));
  const { list } = await show(' moss ');
  // The third call finds that there is no more and doesn't search. The offset reaches 4 although
  // three items are shown, because it counts duplicates too.
  for (const _ of [1, 2, 3]) await act(() => list().fetchMore());
  expect([list().data, list().status.hasMore]).toEqual([['mug', 'cup', 'pot'], false]);
  expect(asked()).toBe('moss@0/1 moss@2/2 moss@4/3');
});

test('a hidden tab searches only for the latest query, and only when it is focused again', async () => {
  const { query$ } = await show('');
  await setFocused(false);
  // The last query equals the one already searched, so regaining focus triggers no search.
  for (const query of ['a', 'b', '']) {
    query$.next(query);
    await settle();
  }
  await setFocused(true);
  expect(asked()).toBe('@0/1');
  await setFocused(false);
  for (const query of ['a', 'b']) {
    query$.next(query);
    await settle();
  }
  await setFocused(true);
  expect(asked()).toBe('@0/1 b@0/1');
});

test('a late response to an earlier query is ignored', async () => {
  let answerLate = (_: unknown) => {};
  // Leaves the first search pending until the test resolves it by hand.
  search.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  const { query$, list } = await show('old');
  search.mockResolvedValueOnce(page('new', 'newer'));
  query$.next('new');
  await settle();
  await act(async () => answerLate(page('old')));
  expect(list().data).toEqual(['new', 'newer']);
  await act(() => list().fetchMore());
  expect(asked()).toBe('old@0/1 new@0/1 new@2/2');
});

test('a failed search can be retried with the same query', async () => {
  search.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(page('mug'));
  const { list } = await show('moss');
  expect([list().data, list().status.error]).toEqual([[], new Error('offline')]);
  await act(() => list().fetchSinceLastError());
  // The retry asks for the same page again, and its success clears the error.
  expect([list().data, list().status.error, asked()]).toEqual([['mug'], undefined, 'moss@0/1 moss@0/1']);
});

test('returning to the page refreshes the results without clearing the list, even if the refresh fails', async () => {
  search.mockResolvedValueOnce(page('mug', 'cup LIVE')).mockResolvedValueOnce(page('pot LIVE', 'jug'));
  const { list } = await show('moss');
  await act(() => list().fetchMore());
  const before = list().data;
  const answers = [page('mug', 'cup'), page('pot', 'jug')];
  // From here on, answers depend on the page number, so refreshing and loading more can ask for
  // pages in any order.
  search.mockImplementation(async ({ pageNo }) => answers[pageNo - 1] ?? page('urn'));
  // The void keeps this act synchronous, so the next line sees the list while the refresh is still
  // running.
  act(() => void mockPageReturns());
  expect(list().data).toEqual(before);
  await act(() => list().fetchMore());
  expect(list().data).toEqual(['mug', 'cup', 'pot', 'jug', 'urn']);

  search.mockRejectedValue(new Error('offline'));
  await act(async () => mockPageReturns());
  // All five items stay, and the failed refresh isn't reported as an error.
  expect([list().data.length, list().status.error]).toEqual([5, undefined]);
});

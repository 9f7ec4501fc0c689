import { act, renderHook } from '@testing-library/react-native';
import { type Deferred, defer } from '@/services/async/defer';
import { isHasMore } from './isHasMore';
import { useAsyncPagination } from './useAsyncPagination';
import { useAsyncPaginationWithCursor } from './useAsyncPaginationWithCursor';
import { withPaginatedResponseMapper } from './withPaginatedResponseMapper';

interface Row {
  id: string;
  text?: string;
}
const rows = (...ids: string[]): Row[] => ids.map((id) => ({ id }));
const idsOf = ({ data }: { data: Row[] }) => data.map(({ id }) => id).join('');

/** A page loader whose responses the test provides one by one. */
const openLoader = () => {
  const asked: { page: number; answer: Deferred<{ data: Row[]; nextPageNumber?: number } | Error> }[] = [];
  const load = async ({ page }: { page: number }) => {
    const answer = defer<{ data: Row[]; nextPageNumber?: number } | Error>();
    asked.push({ page, answer });
    const given = await answer.promise;
    if (given instanceof Error) throw given;
    return given;
  };
  const answer = (index: number, data: Row[] | Error, nextPageNumber?: number) =>
    act(async () => asked[index]?.answer.resolve(data instanceof Error ? data : { data, nextPageNumber }));
  return { load, answer, pages: () => asked.map(({ page }) => page).join(' ') };
};

test('pages are added to the list until there are no more, and each row appears once', async () => {
  const { load, answer, pages } = openLoader();
  const { result } = renderHook(() => useAsyncPagination(load));
  expect(result.current).toMatchObject({ isInitializing: true, isFirstLoad: true });
  await answer(0, rows('a', 'b'), 2);
  expect(result.current).toMatchObject({ isInitializing: false, isFirstLoad: false, hasMore: true });
  act(() => void [result.current.loadMore(), result.current.loadMore()]);
  expect(result.current.isLoadingMore).toBe(true);
  await answer(1, [{ id: 'b', text: 'newer copy' }, ...rows('c')]);
  expect(result.current.data).toEqual(rows('a', 'b', 'c'));
  expect(result.current).toMatchObject({ isLoadingMore: false, hasMore: false });
  await act(result.current.loadMore);
  expect(pages()).toBe('1 2');
});

test('a response to a request from before a reset is ignored', async () => {
  const { load, answer } = openLoader();
  const { result } = renderHook(() => useAsyncPagination(load));
  await answer(0, rows('a'), 2);
  act(() => void result.current.loadMore());
  act(() => void result.current.reset());
  expect(result.current).toMatchObject({ data: [], isInitializing: true, isLoadingMore: false });
  await answer(1, rows('x'), 3);
  expect(result.current).toMatchObject({ data: [], isInitializing: true });
  await answer(2, rows('b'));
  expect(result.current).toMatchObject({ data: rows('b'), isInitializing: false, hasMore: false });
});

test.each([
  [true, 'ab'],
  [false, ''],
])(
  'a refresh with keepDataBeforeRefresh %s shows the rows %j while it loads',
  async (keepDataBeforeRefresh, meanwhile) => {
    const { load, answer, pages } = openLoader();
    const onRefresh = jest.fn();
    const { result } = renderHook(() => useAsyncPagination(load, { keepDataBeforeRefresh, onRefresh }));
    await answer(0, rows('a', 'b'), 2);
    act(() => void result.current.refresh());
    expect(onRefresh).toHaveBeenCalledTimes(1);
    expect(result.current).toMatchObject({ isRefreshing: true, isInitializing: false });
    expect(idsOf(result.current)).toBe(meanwhile);
    act(() => void result.current.loadMore());
    await answer(1, rows('b', 'c'), 2);
    expect(result.current).toMatchObject({ data: rows('b', 'c'), isRefreshing: false });
    expect(pages()).toBe('1 1');
  },
);

test('a late failure of an earlier request leaves the rows of a newer one', async () => {
  const { load, answer } = openLoader();
  const { result } = renderHook(() => useAsyncPagination(load, { dropDataOnFailedRefresh: true }));
  act(() => void result.current.refresh());
  await answer(1, rows('a'));
  await answer(0, new Error('offline'));
  expect(result.current).toMatchObject({ data: rows('a'), error: undefined });
});

test('rows kept after a failed refresh are replaced by the next successful request', async () => {
  const { load, answer, pages } = openLoader();
  const { result } = renderHook(() => useAsyncPagination(load, { keepDataBeforeRefresh: true }));
  await answer(0, rows('a', 'b'), 2);
  act(() => void result.current.refresh());
  await answer(1, new Error('offline'));
  expect([idsOf(result.current), result.current.error]).toEqual(['ab', new Error('offline')]);
  act(() => void result.current.loadMore());
  await answer(2, rows('c', 'a'), 2);
  expect([idsOf(result.current), pages()]).toEqual(['ca', '1 1 1']);
});

test('a failed page leaves the rows unchanged, and the next attempt requests it again', async () => {
  const { load, answer, pages } = openLoader();
  const { result } = renderHook(() => useAsyncPagination(load));
  await answer(0, rows('a'), 2);
  const offline = new Error('offline');
  act(() => void result.current.loadMore());
  await answer(1, offline);
  expect(result.current).toMatchObject({ data: rows('a'), isLoadingMore: false, error: offline });
  act(() => void result.current.loadMore());
  expect(result.current.error).toBeUndefined();
  await answer(2, rows('b'));
  expect([idsOf(result.current), pages()]).toEqual(['ab', '1 2 2']);
});

test.each([
  ['nothing is new', 'ab', 2, 'abcd', 3],
  ['all rows of the first page are new', 'nm', 2, 'nm', 2],
  ['one row is new', 'na', 2, 'nabcd', 3],
  ['one row was removed and the next one has moved up', 'bc', 2, 'bcd', 2],
  ['one row has moved up from a later page', 'da', 2, 'dabc', 3],
  ['only one row is left', 'a', undefined, 'a', undefined],
  ['no row is left', '', undefined, '', undefined],
])('a catch-up shows the current rows if %s', async (_, firstPage, nextPage, shown, further) => {
  const { load, answer, pages } = openLoader();
  const { result } = renderHook(() => useAsyncPagination(load));
  await answer(0, rows('a', 'b'), 2);
  act(() => void result.current.loadMore());
  await answer(1, rows('c', 'd'), 3);
  const before = result.current;
  act(() => void result.current.catchUp());
  await act(async () => {});
  expect(result.current).toEqual(before);
  const fresh = [...firstPage].map((id) => ({ id, text: 'newer' }));
  await answer(2, fresh, nextPage);
  expect(idsOf(result.current)).toBe(shown);
  expect(result.current.data.slice(0, fresh.length)).toEqual(fresh);
  act(() => void result.current.loadMore());
  expect(pages()).toBe(['1 2 1', further].filter(Boolean).join(' '));
});

test('catch-ups run one at a time, and only the newest response counts', async () => {
  const { load, answer, pages } = openLoader();
  const { result } = renderHook(() => useAsyncPagination(load, { keepDataBeforeRefresh: true }));
  const ask = (operation: 'catchUp' | 'refresh' | 'loadMore') =>
    act(async () => void result.current[operation]());
  // A request that is running already may return older data, so each catch-up loads again after it.
  await ask('catchUp');
  await ask('catchUp');
  expect(pages()).toBe('1');
  await answer(0, rows('a'), 2);
  expect([idsOf(result.current), pages()]).toEqual(['a', '1 1']);
  await ask('catchUp');
  await answer(1, rows('b', 'a'), 2);
  expect([idsOf(result.current), pages()]).toEqual(['ba', '1 1 1']);
  await ask('refresh');
  await answer(3, rows('c', 'b'), 2);
  await answer(2, rows('b', 'a'), 2);
  expect([idsOf(result.current), pages()]).toEqual(['cb', '1 1 1 1']);

  // A catch-up waits for the page that is loading.
  await ask('loadMore');
  await ask('catchUp');
  await answer(5, rows('e', 'd'), 2);
  expect(result.current).toMatchObject({ data: rows('c', 'b'), isLoadingMore: true });
  await answer(4, rows('a'), 3);
  expect(idsOf(result.current)).toBe('ed');

  // The second page now holds only old items that new ones have pushed down, so `loadMore` goes on to the third.
  await ask('catchUp');
  await answer(6, rows('f', 'e'), 2);
  await ask('catchUp');
  await answer(7, rows('g', 'f'), 2);
  await ask('loadMore');
  await answer(8, rows('e', 'd'), 3);
  await answer(9, rows('c'));
  expect([idsOf(result.current), result.current.hasMore]).toEqual(['gfedc', false]);
});

test('no row is missing after a catch-up, even if rows were removed or moved', async () => {
  let all = 'abcdefghijkl';
  const load = async ({ page }: { page: number }) => {
    const data = rows(...all.slice(3 * page - 3, 3 * page));
    return { data, nextPageNumber: 3 * page < all.length ? page + 1 : undefined };
  };
  const { result } = renderHook(() => useAsyncPagination(load));
  const scroll = async (pages: number) => {
    for (let page = 0; page < pages; page++) await act(result.current.loadMore);
  };
  await scroll(3);
  expect(idsOf(result.current)).toBe('abcdefghi');
  all = 'bchdefgijkl';
  await act(result.current.catchUp);
  await scroll(4);
  expect([...idsOf(result.current)].sort().join('')).toBe('bcdefghijkl');
});

test('a catch-up after five minutes also drops rows that were removed from later pages', async () => {
  let all = 'abcdefghijkl';
  const load = jest.fn(async ({ page }: { page: number }) => {
    const data = rows(...all.slice(3 * page - 3, 3 * page));
    return { data, nextPageNumber: 3 * page < all.length ? page + 1 : undefined };
  });
  const { result } = renderHook(() => useAsyncPagination(load));
  await act(async () => {});
  await act(result.current.loadMore);
  await act(result.current.loadMore);
  all = 'abcdfghijkl';
  load.mockClear();
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 300_000);
  await act(result.current.catchUp);
  await act(result.current.catchUp);
  later.mockRestore();
  expect(load.mock.calls.map(([{ page }]) => page)).toEqual([1, 2, 3, 1]);
  expect(idsOf(result.current)).toBe('abcdfghij');
  await act(result.current.loadMore);
  expect(idsOf(result.current)).toBe(all);
});

test('a catch-up with more than a page of new rows keeps the old ones, even if it fails at first', async () => {
  let all = 'abcdefghijkl';
  let isBroken = false;
  const { result } = renderHook(() =>
    useAsyncPagination(async ({ page }) => {
      if (isBroken && page === 2) throw new Error('offline');
      return { data: rows(...all.slice(3 * page - 3, 3 * page)), nextPageNumber: page + 1 };
    }),
  );
  await act(async () => {});
  await act(result.current.loadMore);
  await act(result.current.loadMore);
  all = `1234${all}`;
  isBroken = true;
  const later = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 300_000);
  await act(result.current.catchUp);
  expect(idsOf(result.current)).toBe('abcdefghi');
  isBroken = false;
  await act(result.current.catchUp);
  later.mockRestore();
  expect(idsOf(result.current)).toBe('1234abcdefghi');
});

test('a failed catch-up shows no error, and a catch-up loads a list whose first request has failed', async () => {
  const { load, answer } = openLoader();
  const { result } = renderHook(() => useAsyncPagination(load));
  const catchUp = () => act(async () => void result.current.catchUp());
  await answer(0, new Error('offline'));
  await catchUp();
  expect(result.current).toMatchObject({ isInitializing: true, error: undefined });
  await answer(1, rows('a'), 2);
  const before = result.current;
  await catchUp();
  await answer(2, new Error('offline'));
  expect(result.current).toEqual(before);

  // A successful catch-up clears an older failure.
  act(() => void result.current.loadMore());
  await answer(3, new Error('offline'));
  expect(result.current.error).toBeDefined();
  await catchUp();
  await answer(4, rows('a'), 2);
  expect(result.current).toEqual(before);
});

test('pagination with a cursor continues after the initial data', async () => {
  const load = jest.fn(async ({ nextKey }: { nextKey?: string }) =>
    nextKey ? { data: rows('c'), nextKey: '' } : { data: rows('a'), nextKey: 'after a' },
  );
  const { result } = renderHook(() =>
    useAsyncPaginationWithCursor(load, {}, { data: rows('a', 'b'), nextKey: 'after b' }),
  );
  expect(result.current).toMatchObject({ isInitializing: false, hasMore: true });
  await act(result.current.loadMore);
  expect(idsOf(result.current)).toBe('abc');
  expect(result.current.hasMore).toBe(false);
  await act(result.current.refresh);
  expect(result.current.data$.value).toEqual(rows('a'));
  expect(load.mock.calls).toEqual([[{ nextKey: 'after b' }], [{}]]);
});

test.each([
  [{ total: 60 }, false],
  [{ total: 61 }, true],
  [{ total: 1, exact: false }, true],
  [{ total: 61, exact: true }, true],
  [{}, false],
])('after two pages of 30 rows, the response %j means that there are more: %s', (answer, more) => {
  expect(isHasMore({ pageSize: 30, pageNo: 2 }, answer)).toBe(more);
});

test('pages are full even if the mapper drops rows, and the list ends even if the total is an estimate', async () => {
  const fetchPage = jest.fn(async ({ pageNumber }: { pageSize: number; pageNumber: number }) => ({
    data: { rows: pageNumber > 5 ? [] : rows(`${pageNumber}`, 'sold') },
    total: 1000,
    exact: false,
  }));
  const load = withPaginatedResponseMapper({ pageSize: 2 }, fetchPage, ({ data }) =>
    data.rows.filter(({ id }) => id !== 'sold'),
  );
  expect(await load({ page: 1 })).toEqual({ data: rows('1', '2'), nextPageNumber: 3 });
  expect(await load({ page: 5 })).toEqual({ data: rows('5') });
});

import { createHub } from '@backend/hub/hub';
import { openClient } from '@backend/hub/openClient';
import { act, renderHook } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { map } from 'rxjs';
import { createObservableQuery, provideCloud, snapshotsToDataArrayWithId } from '@/services/cloud';
import { usePagination } from './usePagination';

jest.useFakeTimers();
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** Mia's notes, numbered in the order in which they were written. */
const openNotes = async (count: number) => {
  const hub = createHub();
  const write = (id: number, fields: object = {}) =>
    hub.documents.set(`privateProfiles/mia/notes/${id}`, { at: id, changedAt: id, ...fields });
  for (let id = 1; id <= count; id++) write(id);
  const window = provideCloud(openClient(hub));
  await window.auth.signInWithCustomToken(hub.accounts.customToken('mia'));
  const notes = window.firestore().collection<{ at: number; text?: string }>('privateProfiles/mia/notes');
  const newestBy = (field: string) =>
    createObservableQuery(
      notes.orderBy(field, 'desc'),
      map(({ docs }) => snapshotsToDataArrayWithId(docs)),
    );
  const drop = (id: number) => hub.documents.delete(`privateProfiles/mia/notes/${id}`);
  return { write, drop, window, notes, query: newestBy('at'), updatesQuery: newestBy('changedAt') };
};
const range = (from: number, to: number) => Array.from({ length: from - to + 1 }, (_, i) => String(from - i));

test('the list grows by pages without duplicates, and shows new documents on top within two seconds', async () => {
  const { query, write, notes, window } = await openNotes(40);
  const { result } = renderHook(() => usePagination(query));
  const ids = () => result.current.data.map(({ id }) => id);
  expect(result.current).toMatchObject({ data: [], isInitializing: true, hasMore: true });
  await pass(0);
  expect([ids(), result.current.isInitializing]).toEqual([range(40, 23), false]);

  await act(() => Promise.all([result.current.loadMore(), result.current.loadMore()]));
  expect(ids()).toEqual(range(40, 5));
  write(41);
  await pass(2000);
  expect(ids()).toEqual(range(41, 5));

  window.transport.cut();
  await act(async () => void notes.doc('42').set({ at: 42 }));
  await pass(2000);
  expect(ids()).toEqual(range(42, 5));
  window.transport.mend();
  for (let id = 43; id < 60; id++) write(id);
  await pass(2000);
  write(60);
  await pass(4000);
  await act(result.current.loadMore);
  expect([ids(), result.current.hasMore]).toEqual([range(60, 1), false]);
});

test('a list of exactly one page ends once it has loaded an empty second page', async () => {
  const { query } = await openNotes(18);
  const { result } = renderHook(() => usePagination(query));
  await pass(0);
  expect(result.current.hasMore).toBe(true);
  await act(result.current.loadMore);
  expect([result.current.data.length, result.current.hasMore]).toEqual([18, false]);
});

test('a changed document is updated in place if the list has an updates query', async () => {
  const { query, updatesQuery, write } = await openNotes(10);
  const { result } = renderHook(() => usePagination(query, { pageSize: 4, updatesQuery }));
  await pass(0);
  await act(result.current.loadMore);
  write(5, { text: 'new words', changedAt: 11 });
  await pass(2000);
  expect(result.current.data.map(({ id, text }) => text ?? id)).toEqual([
    ...range(10, 6),
    'new words',
    ...range(4, 3),
  ]);
});

test('a list without a live listener is updated by catchUp', async () => {
  const { query, write, drop, window } = await openNotes(10);
  const { result } = renderHook(() => usePagination(query, { pageSize: 4, keepListen: false }));
  const state = () => [result.current.data.map(({ id, text }) => text ?? id), !!result.current.error];
  window.transport.cut();
  await pass(0);
  window.transport.mend();
  await act(result.current.catchUp);
  await act(result.current.loadMore);
  expect(state()).toEqual([range(10, 3), false]);
  write(11);
  write(10, { text: 'new words' });
  drop(9);
  drop(4);
  window.transport.cut();
  await act(result.current.catchUp);
  expect(state()).toEqual([range(10, 3), false]);
  await act(() => result.current.refresh().catch(() => {}));
  expect(state()).toEqual([range(10, 3), true]);
  window.transport.mend();
  await act(result.current.catchUp);
  expect(state()).toEqual([['11', 'new words', ...range(8, 5), '3', '2'], false]);
  await act(result.current.loadMore);
  expect(state()).toEqual([['11', 'new words', ...range(8, 5), ...range(3, 1)], false]);
});

test('a list that gets new documents too often pauses, then reloads from its first page', async () => {
  const { query, write } = await openNotes(4);
  const { result, unmount } = renderHook(() => usePagination(query, { pageSize: 2 }));
  const ids = () => result.current.data.map(({ id }) => id);
  await pass(0);
  for (const id of [5, 7]) {
    write(id);
    write(id + 1);
    await pass(2000);
  }
  write(9);
  await pass(15_000);
  expect(ids()).toEqual(range(8, 3));
  await pass(5000);
  expect(ids()).toEqual(range(9, 8));
  write(10);
  await pass(2000);
  expect(ids()).toEqual(range(10, 8));
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});

test('a failed page shows one alert, and the rows stay', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const { query, window } = await openNotes(10);
  const { result } = renderHook(() => usePagination(query, { pageSize: 4 }));
  await pass(0);
  window.transport.cut();
  await act(() => Promise.all([result.current.loadMore(), result.current.loadMore()]));
  expect(alert).toHaveBeenCalledTimes(1);
  expect(result.current).toMatchObject({ isLoadingMore: false, hasMore: true, error: expect.any(Error) });
  window.transport.mend();
  await pass(0);
  await act(result.current.loadMore);
  expect(result.current.data.map(({ id }) => id)).toEqual(range(10, 3));
});

test('a failed first page ends the loading state, and keeps only rows of the same query', async () => {
  jest.spyOn(Alert, 'alert').mockImplementation(() => {});
  const { query, updatesQuery, window } = await openNotes(3);
  const { result, rerender } = renderHook((shown: typeof query) => usePagination(shown), {
    initialProps: query,
  });
  const state = () => [result.current.data.length, result.current.isInitializing, !!result.current.error];
  window.transport.cut();
  await pass(0);
  expect(state()).toEqual([0, false, true]);
  window.transport.mend();
  await pass(5000);
  expect(state()).toEqual([0, false, true]);
  await act(result.current.reset);
  expect(state()).toEqual([3, false, false]);

  window.transport.cut();
  await act(result.current.reset);
  expect(state()).toEqual([3, false, true]);
  rerender(updatesQuery);
  await pass(0);
  expect(state()).toEqual([0, false, true]);
});
